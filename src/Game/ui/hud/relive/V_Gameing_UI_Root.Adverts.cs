namespace EmberWilds;

public partial class V_Gameing_UI_Root
{
    /// <summary>
    /// For how many seconds after an advert <see cref="Audio_Util"/> ignores all calls that would stop a sound.
    /// </summary>
    private const float AdvertReturnSeconds = 5;

    public SceneObject ad_pause_bg;

    /// <summary>Lies over the game during an advert. A tap lets the game go on.</summary>
    public Button ad_pause_btn;

    public Action? onPauseBtnClickAction;

    public void openAdPause() => ad_pause_bg.Active = true;

    public void closeAdPause() => ad_pause_bg.Active = false;

    public void ad_pause_btn_click(SceneObject? btn)
    {
        closeAdPause();
        Clock.Scale = 1;
        UnmuteAfterAdvert();
        var waiting = onPauseBtnClickAction;
        onPauseBtnClickAction = null;
        waiting?.Invoke();
    }

    /// <summary>Lets the game go on after an advert. Call this first when an advert has ended.</summary>
    public void view_ad_back_noraml()
    {
        hideUiLoadingAnim();
        Registry.IsAdvertJustOver = true;
        Timeline.Plan(AdvertReturnSeconds, static () => Registry.IsAdvertJustOver = false);
        UnmuteAfterAdvert();
        ResumeSounds();
    }

    public void GoOnAfterAdvert() => view_ad_back_noraml();

    private void UnmuteAfterAdvert()
    {
        if (isOpenMusic)
            Audio_Util.MuteMusic(isMuted: false);
        if (isOpenSoundEffect)
            Audio_Util.MuteSound(isMuted: false);
    }
}
