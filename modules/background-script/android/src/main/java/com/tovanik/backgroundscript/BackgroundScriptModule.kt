package com.tovanik.backgroundscript

import android.content.Context
import android.content.Intent
import android.os.PowerManager
import com.facebook.react.bridge.Arguments
import com.facebook.react.bridge.ReactContext
import com.facebook.react.bridge.UiThreadUtil
import com.facebook.react.jstasks.HeadlessJsTaskConfig
import com.facebook.react.jstasks.HeadlessJsTaskContext
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

private const val NO_TIMEOUT = 0L
private const val LONGEST_WAKE_MS = 24 * 60 * 60 * 1000L
private const val RIDE_SERVICE = "expo.modules.location.services.LocationTaskService"

/** React Native runs script timers in the background only while a headless task is open, and the processor awake. */
class BackgroundScriptModule : Module() {
  /** Touched on the main thread only. */
  private var letGo: (() -> Unit)? = null

  override fun definition() = ModuleDefinition {
    Name("BackgroundScript")

    // After the app was killed during a ride, Android 10 and 11 start this service again with its notice of a ride that
    // is over, and the package that it belongs to no longer knows of it.
    OnCreate {
      appContext.reactContext?.run { stopService(Intent().setClassName(this, RIDE_SERVICE)) }
    }

    Function("hold") { taskName: String ->
      UiThreadUtil.runOnUiThread { hold(taskName) }
      Unit
    }

    Function("release") {
      UiThreadUtil.runOnUiThread { release() }
      Unit
    }

    OnDestroy {
      UiThreadUtil.runOnUiThread { release() }
    }
  }

  private fun hold(taskName: String) {
    if (letGo != null) return
    val context = appContext.reactContext as? ReactContext ?: return
    val tasks = HeadlessJsTaskContext.getInstance(context)
    val taskId = tasks.startTask(HeadlessJsTaskConfig(taskName, Arguments.createMap(), NO_TIMEOUT, true))
    val power = context.getSystemService(Context.POWER_SERVICE) as PowerManager
    val wakeLock = power.newWakeLock(PowerManager.PARTIAL_WAKE_LOCK, "tovanik:ride")
    wakeLock.acquire(LONGEST_WAKE_MS)
    letGo = {
      tasks.finishTask(taskId)
      if (wakeLock.isHeld) wakeLock.release()
    }
  }

  private fun release() {
    letGo?.invoke()
    letGo = null
  }
}
