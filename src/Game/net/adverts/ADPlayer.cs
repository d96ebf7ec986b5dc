namespace EmberWilds;

/// <summary>Shows one rewarded advert at a time.</summary>
public class ADPlayer
{
    private const float LoadSeconds = 10,
        VeilSeconds = 12,
        AfterCloseSeconds = 0.2f;

    /// <summary>Called after the advert, with true when the reward is earned.</summary>
    public Action<bool>? OnCustomAdGetReward;

    /// <summary>Whether the player has watched the advert to its end.</summary>
    public bool canGetReward;

    /// <summary>Whether the next load shows the veil: a turning sign that lets no taps through.</summary>
    public bool canLoadAd;

    public bool isGetReward;

    public virtual void OnInit() { }

    /// <summary>Covers the game while an advert loads.</summary>
    public virtual void Load(string adId, string adName)
    {
        if (!canLoadAd)
            return;
        canLoadAd = isGetReward = false;
        Registry.Hud?.showErrTxt(""); // removes an older message
        Registry.Hud?.showUiLoadingAnim(VeilSeconds);
        Timeline.Plan(
            LoadSeconds,
            () =>
            {
                canLoadAd = true;
                Registry.Hud?.hideUiLoadingAnim();
            },
            ignoreTimeScale: true
        );
    }

    public virtual void Play()
    {
        Audio_Util.MuteMusic(isMuted: true);
        Audio_Util.MuteSound(isMuted: true);
    }

    public virtual void OnBasedVideoRewarded()
    {
        DebugLog("OnBasedVideoRewarded");
        canGetReward = true;
    }

    public virtual void OnBasedVideoClosed()
    {
        DebugLog($"OnBasedVideoClosed:{canGetReward}");
        if (OnCustomAdGetReward == null)
            return;
        V_Gameing_Message.Close();
        World.Current.Clock.Scale = 1;
        Registry.Hud?.closeAdPause();
        Timeline.Plan(AfterCloseSeconds, PayOut);
    }

    private void PayOut()
    {
        DebugLog($"callBack ... {canGetReward}");
        bool isEarned = !isGetReward && canGetReward;
        if (isEarned)
            isGetReward = true;
        else
            canGetReward = false;
        canLoadAd = true;
        OnCustomAdGetReward?.Invoke(isEarned);
    }

    public virtual void OnBasedVideoFailedToLoad() => Registry.Hud?.hideUiLoadingAnim();

    public virtual void DebugView() { }

    public virtual void DebugLog(string log)
    {
        if (Build_Set.is_open_log)
            Log.Note($"{GetType().Name} -- {log}");
    }
}
