namespace EmberWilds;

// The cover over the game during an advert, and how the game goes on afterwards
public partial class V_Gameing_UI_Root
{
    /// <summary>
    /// For how many seconds after an advert <see cref="Audio_Util"/> ignores all calls that would stop a sound.
    /// </summary>
    private const float AdvertReturnSeconds = 5;

    public SceneObject ad_pause_bg;

    /// <summary>
    /// The button on the cover that lies over the game during an advert. A tap on it lets the game go on.
    /// </summary>
    public Button ad_pause_btn;

    /// <summary>Called once, when the cover's button is pressed.</summary>
    public Action? onPauseBtnClickAction;

    /// <summary>Lays the cover over the game for an advert.</summary>
    public void openAdPause() => ad_pause_bg.Active = true;

    /// <summary>Hides the cover of an advert.</summary>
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

    /// <summary>
    /// Lets the game go on after an advert. Whatever happens after an advert, this is called first.
    /// </summary>
    public void view_ad_back_noraml()
    {
        hideUiLoadingAnim();
        Registry.IsAdvertJustOver = true;
        Timeline.Plan(AdvertReturnSeconds, static () => Registry.IsAdvertJustOver = false);
        UnmuteAfterAdvert();
        ResumeSounds();
    }

    /// <inheritdoc cref="view_ad_back_noraml"/>
    public void GoOnAfterAdvert() => view_ad_back_noraml();

    private void UnmuteAfterAdvert()
    {
        if (isOpenMusic)
            Audio_Util.MuteMusic(isMuted: false);
        if (isOpenSoundEffect)
            Audio_Util.MuteSound(isMuted: false);
    }
}
