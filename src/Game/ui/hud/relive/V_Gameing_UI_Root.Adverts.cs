namespace EmberWilds;

// The cover over an advert, and the way back from one
public partial class V_Gameing_UI_Root
{
    /// <summary>For so long after an advert no sound can be stopped.</summary>
    private const float AdvertReturnSeconds = 5;

    public SceneObject ad_pause_bg;

    /// <summary>On the cover that lies over the game during an advert: the game goes on.</summary>
    public Button ad_pause_btn;

    /// <summary>Runs once, when the cover's key is pressed.</summary>
    public Action? onPauseBtnClickAction;

    /// <summary>Lays the cover over the game for an advert.</summary>
    public void openAdPause() => ad_pause_bg.Active = true;

    /// <summary>Takes the cover of an advert away.</summary>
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

    /// <summary>Every advert's return begins with this.</summary>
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
