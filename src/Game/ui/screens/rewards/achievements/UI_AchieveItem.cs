namespace EmberWilds;

/// <summary>The cell of one level of an achievement: a badge on a shelf of the cabinet.</summary>
public partial class UI_AchieveItem : Component, IChoosable
{
    private const int TopGrade = 7;
    private static readonly Colour Faded = Colour.FromBytes(156, 156, 156);

    public Image achieve_icon,
        icon_rarity_bg;
    public Label levelTxt,
        nameTxt;
    public SceneObject choose_img,
        new_icon,
        hasOverIcon,
        pro_bg;
    public Bar pro;

    public AchieveObj achieveObj = null!;

    /// <summary>The progress in this kind of achievement, and which of its rewards were claimed.</summary>
    public AchieveCurInfo curInfo = null!;
    public int curProgress,
        curProgressMax;

    public string curProgressText = "";

    public GDEAchieveRootData Record => achieveObj.Record;

    public bool IsWaiting => curInfo.getRewardType(Record) == AchieveCurInfo.Claimable;

    /// <summary>
    /// Whether the reward waits, and the player's level is high enough to claim rewards of achievements.
    /// </summary>
    public bool MayBeTaken => IsWaiting && V_Gameing_UI_Root_2.MayClaimAchievements;

    /// <summary>Returns the rarity of a level's badge, which rises with every second level.</summary>
    public static int GradeOf(GDEAchieveRootData row) => Math.Min((row.level + 1) / 2, TopGrade);

    public static string LevelOf(GDEAchieveRootData row) =>
        row.type is AchieveKind.PlayerLevel or AchieveKind.Chapters or AchieveKind.Achievements
            ? $"{row.value1}"
            : "";

    [PictureName]
    public static string Badge([CheckedWith("Achieve.imgId")] int imgId) => $"Res_Texture/achieve/{imgId}";

    public void init(AchieveObj achieveObj)
    {
        this.achieveObj = achieveObj;
        updateCurPorgress();
        curInfo = Registry.Player.Achievements.getAchieveCurInfoByType(Record.type);
    }

    public void updateCurPorgress() =>
        (curProgress, curProgressMax, curProgressText) = AchieveProgress.Of(Record);

    public bool updateInfo()
    {
        bool isReached = achieveObj.isOver;
        icon_rarity_bg.Art = ItemPictures.BagFrame(GradeOf(Record));
        achieve_icon.Art = Badge(Record.imgId);
        achieve_icon.Tint = isReached && !IsWaiting ? Faded : Colour.White;
        nameTxt.Text = Record.name;
        levelTxt.Text = LevelOf(Record);
        hasOverIcon.Active = isReached;
        pro_bg.Active = !isReached;
        pro.Object.Active = curProgress > 0;
        pro.Value = (float)curProgress / curProgressMax;
        new_icon.Active = MayBeTaken;
        return IsWaiting;
    }

    public void closeNewTip() => updateInfo();

    public void showChooseBg() => choose_img.Active = true;

    public void hideChooseBg() => choose_img.Active = false;

    public void OnClick()
    {
        Audio_Util.Play("ui_click");
        ItemSlot.ClosePreview();
        Registry.RewardWindows.ChooseAchievement(this);
    }

    protected override void Awake() => Object.OnClick(_ => OnClick());
}
