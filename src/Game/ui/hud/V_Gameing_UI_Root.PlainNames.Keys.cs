namespace EmberWilds;

// Plain names for the keys
public partial class V_Gameing_UI_Root
{
    public ref SceneObject BagKey => ref btnB;

    /// <summary>The bar that folds out, with the keys to other windows.</summary>
    public ref SceneObject KeyBar => ref btnBarBg;

    public ref SceneObject KeyBarOpener => ref btnBarOpen;

    /// <inheritdoc cref="UI_FIRE"/>
    public ref SceneObject FireKey => ref UI_FIRE;

    public ref SceneObject BladeKey => ref weapon_0_OBJ;

    public ref SceneObject HandgunKey => ref weapon_1_OBJ;

    public ref SceneObject LongGunKey => ref weapon_2_OBJ;

    /// <summary>Skills, quick keys and weapons.</summary>
    public ref SceneObject FightKeys => ref UI_KEY;

    public ref SceneObject TalkKey => ref btnTalk;

    public ref SceneObject DriveKey => ref btnDriveCar;

    public ref SceneObject DetonateKey => ref btnBoom;

    public ref SceneObject SearchKey => ref btnSearch;

    /// <summary>Uses the music player that he stands at.</summary>
    public ref SceneObject MusicKey => ref btnMusic;

    /// <inheritdoc cref="btnPause"/>
    public ref SceneObject PauseKey => ref btnPause;

    public ref Button ReloadKey => ref btnReload;

    public ref SceneObject FeatureDirectoryKey => ref btnFuncJump;

    /// <summary>The hero's first skill lays mines.</summary>
    public ref SceneObject MineKey => ref btnSkill1;

    /// <summary>The skill of the first body tool.</summary>
    public ref SceneObject FirstToolKey => ref btnBodyToolSkill1;

    /// <summary>Says yes when the player is asked "are you sure?"</summary>
    public ref Button ConfirmKey => ref twiceOkBtn;

    public ref Button FirstChoiceKey => ref chooseBtn1;

    public ref Button SecondChoiceKey => ref chooseBtn2;

    /// <summary>The one key of a notice.</summary>
    public ref Button ThirdChoiceKey => ref chooseBtn3;

    public ref Button SweepResultCloseKey => ref rush_chapter_result_close_btn;
}
