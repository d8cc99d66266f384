/*
 * Plays VideoHandler.videoQueue in order, with currentVideoIndex as cursor. InitVideoPlayable sets
 * up a film and prepares it, HandlePrepared runs IeShow to uncover the screen and play, and
 * OnVideoComplited goes on to the next film or the end screen. SkipVideo is the way out, also
 * after an error; it clears the queue, so a second call does no more than stop the player.
 * OnInitialized changes the sleep time and the music, and OnDestroyed puts both back.
 */
using System.Collections;

namespace Leaflock.Game;

/// <summary>
/// Shows the waiting films one after another, while the music is silent and the screen stays on. At the end the last
/// picture stays, dimmed, behind two buttons: once more, or on to the next scene.
/// </summary>
public sealed partial class VideoPlayback : Component, IOrderedView, IFadeCallbackReceiver
{
    private const int Order = -50;
    private const float FadeTime = 0.5f;

    internal VideoPlayer player = null!;
    internal Area skipBtnRect = null!;
    internal Area restartBtnRect = null!;
    internal Image fadeImage = null!;
    internal float fadeAplha = 0.5f;
    private AudioHandler? audioInfo;
    private int? lastSleepTimeout;
    private int currentVideoIndex;
    /// <summary>
    /// Holds IsMuted from before, so true means that the music was already silent.
    /// </summary>
    private bool musicEnabledBefore;
    /// <summary>
    /// Stays false when the scene opens without films; OnDestroyed then has no saved values to put
    /// back.
    /// </summary>
    private bool _hasBegun;

    private static AudioStreamContainer Music => AudioController.GetGroup(StreamGroup.MUSIC);

    private static List<VideoHandler> Queue => VideoHandler.videoQueue ?? [];

    /// <summary>On to the next scene, whatever is still to come.</summary>
    public void SkipVideo()
    {
        player.Stop();
        if (VideoHandler.videoQueue is not { Count: > 0 } queue)
            return; // tapped twice

        // Films before the index were told when they ended: at index 1 of 3, the last two are told
        // now. The copy is needed because a listener may call Play, which adds to the queue during
        // the loop.
        foreach (VideoHandler video in queue.Skip(currentVideoIndex).ToArray())
            video.CallComplete();
        string next = queue[^1].nextScene;
        VideoHandler.videoQueue = null;

        // The way here may not be quite over; it would refuse the way out.
        TransitionHandler.Stop();
        SceneLoaderBase.SwitchToScene(string.IsNullOrEmpty(next) ? SceneLoaderBase.first_scene : next, -1);
    }

    /// <summary>All films again, from the first.</summary>
    public void RestartVideo()
    {
        if (VideoHandler.videoQueue is null)
            return;

        // Has to come before HideEndScreen, whose tweens it would stop too.
        StopAll();
        HideEndScreen();
        StopOwnSound();
        currentVideoIndex = 0;
        ServiceFade.FadeScreen(1, FadeTime, InitVideoPlayable, Color.Black);
    }

    public void OnVisibilityChanged(bool visible) { }

    public void OnScreenBeganToGetDark() { }

    /// <summary>The scene is open, but there is nothing to see yet.</summary>
    public void OnScreenBecameFullyVisible() => ServiceFade.FadeScreen(1, 0, ServiceFade.ShowLoadingUI);

    protected override void OnInitialized()
    {
        if (VideoHandler.videoQueue is null or { Count: 0 })
        {
            TransitionHandler.Stop();
            Log.Error("Info of Video are not found. This Scene must be loaded by VideoPlayback logic.");
            SceneLoaderBase.SwithToFirstScene();
            return;
        }

        _hasBegun = true;
        lastSleepTimeout = Device.State.SleepAfter;
        Device.State.SleepAfter = null;
        musicEnabledBefore = Music.IsMuted();
        if (!musicEnabledBefore)
            Music.Mute(true);
        this.AddView(Order);

        // With a transition, OnScreenBecameFullyVisible comes as a callback; without one it has to
        // be called here.
        if (SceneLoaderBase.GetTransitionHandler() is { } way)
        {
            way.FadeOutDuration(0);
            ServiceFade.AddReceiver(this);
        }
        else
        {
            OnScreenBecameFullyVisible();
        }

        player.OnError += HandleError;
        player.OnEnded += OnVideoComplited;
        player.OnStarted += StartOwnSound;
        player.OnPrepared += HandlePrepared;
    }

    protected override void OnFirstFrame() => InitVideoPlayable();

    protected override void OnDestroyed()
    {
        if (!_hasBegun)
            return;

        ServiceFade.RemoveReceiver(this);
        this.RemoveView();
        Music.Mute(musicEnabledBefore);
        Device.State.SleepAfter = lastSleepTimeout;
    }

    private void InitVideoPlayable()
    {
        // This also runs as the callback of a fade, when the component may be destroyed or the
        // queue null, which counts as 0 films.
        if (IsDestroyed || currentVideoIndex >= Queue.Count)
            return;

        VideoHandler video = Queue[currentVideoIndex];
        player.Stop();
        (player.Clip, player.Source) = video.videoMode switch
        {
            VideoMode.VideoClip or VideoMode.AssetBundle => (video.videoClip, ""),
            VideoMode.LocalPath when !video.videoSource.Contains("file://", StringComparison.Ordinal) => (null, Path.Combine(ContentFiles.Root, video.videoSource)),
            _ => (null, video.videoSource),
        };
        player.Fit = video.aspectRatio;
        ChooseSound(video);
        player.Prepare();
    }

    private void HandlePrepared() => Run(IeShow());

    private IEnumerator IeShow()
    {
        // The way here uncovers the screen once more at its end.
        while (SceneLoaderBase.IsLoadingLevel())
            yield return null;

        // Otherwise a later fade could call OnScreenBecameFullyVisible and cover the film.
        ServiceFade.RemoveReceiver(this);
        ServiceFade.HideLoadingUI();
        ServiceFade.FadeScreen(0, FadeTime, null, Color.Black);
        player.Play();
    }

    private void OnVideoComplited()
    {
        // Called before the count is read: if the listener of a single film queues another, the
        // count is 2, index 1 is in range and that film follows.
        Queue[currentVideoIndex].CallComplete();
        currentVideoIndex++;
        if (currentVideoIndex < Queue.Count)
            ServiceFade.FadeScreen(1, FadeTime, InitVideoPlayable, Color.Black);
        else
            ShowEndScreen();
    }

    /// <summary>
    /// One broken film ends the whole queue: SkipVideo completes it and the rest, then leaves the
    /// scene.
    /// </summary>
    private void HandleError(string message)
    {
        TransitionHandler.Stop();
        ServiceFade.RemoveReceiver(this);
        Log.Error("Video playback skipped with error: " + message);
        SkipVideo();
    }
}
