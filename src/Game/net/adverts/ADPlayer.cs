namespace EmberWilds;

/// <summary>Shows one rewarded advert at a time: the game stands still meanwhile, and hears at the end whether the reward is earned.</summary>
public class ADPlayer
{
    private const float LoadSeconds = 10,
        VeilSeconds = 12,
        AfterCloseSeconds = 0.2f;

    /// <summary>Hears whether the reward is earned.</summary>
    public Action<bool>? OnCustomAdGetReward;

    /// <summary>The platform has seen the advert watched to its end.</summary>
    public bool canGetReward;

    /// <summary>The next load shows the veil; the platform is asked for the advert either way. False while an advert is being loaded, and after each login until the first one is over.</summary>
    public bool canLoadAd;

    /// <summary>This advert has paid already.</summary>
    public bool isGetReward;

    public virtual void OnInit() { }

    /// <summary>Only shows the veil, which goes after a while, whatever becomes of the advert. The platform's own player then asks for it.</summary>
    public virtual void Load(string adId, string adName)
    {
        if (!canLoadAd)
            return;
        canLoadAd = isGetReward = false;
        Registry.Hud?.showErrTxt(""); // an older message goes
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

    /// <summary>An advert begins: the game falls silent.</summary>
    public virtual void Play()
    {
        Audio_Util.MuteMusic(isMuted: true);
        Audio_Util.MuteSound(isMuted: true);
    }

    /// <summary>The advert was watched to its end.</summary>
    public virtual void OnBasedVideoRewarded()
    {
        DebugLog("OnBasedVideoRewarded");
        canGetReward = true;
    }

    /// <summary>The advert is over: the game goes on, and the reward follows if it is earned.</summary>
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
