package velmora.scrolling

import android.content.Context
import android.view.MotionEvent
import com.facebook.react.ReactPackage
import com.facebook.react.ViewManagerOnDemandReactPackage
import com.facebook.react.bridge.ReactApplicationContext
import com.facebook.react.uimanager.ThemedReactContext
import com.facebook.react.uimanager.ViewManager
import com.facebook.react.views.scroll.ReactHorizontalScrollView
import com.facebook.react.views.scroll.ReactHorizontalScrollViewManager
import kotlin.math.abs

/** Takes the place of React Native's own sideways scroll views wherever it stands before the other packages. */
class SidewaysScrolling : ReactPackage, ViewManagerOnDemandReactPackage {
  private val name = ReactHorizontalScrollViewManager.REACT_CLASS

  override fun getViewManagerNames(reactContext: ReactApplicationContext): Collection<String> = listOf(name)

  override fun createViewManager(
    reactContext: ReactApplicationContext,
    viewManagerName: String
  ): ViewManager<in Nothing, in Nothing>? = if (viewManagerName == name) SidewaysScrollViewManager() else null

  override fun createViewManagers(
    reactContext: ReactApplicationContext
  ): List<ViewManager<in Nothing, in Nothing>> = emptyList()
}

private class SidewaysScrollViewManager : ReactHorizontalScrollViewManager() {
  override fun createViewInstance(context: ThemedReactContext): ReactHorizontalScrollView =
    SidewaysScrollView(context)
}

private class SidewaysScrollView(context: Context) : ReactHorizontalScrollView(context) {
  private var startX = 0f
  private var startY = 0f

  override fun onInterceptTouchEvent(ev: MotionEvent): Boolean {
    if (ev.actionMasked == MotionEvent.ACTION_DOWN) {
      startX = ev.x
      startY = ev.y
    }
    val isSteep = abs(ev.y - startY) > abs(ev.x - startX)
    if (ev.actionMasked == MotionEvent.ACTION_MOVE && isSteep) return false
    return super.onInterceptTouchEvent(ev)
  }
}
