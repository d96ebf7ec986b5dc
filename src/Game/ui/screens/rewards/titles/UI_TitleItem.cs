/*
 * Draws one title with its badge, effect, progress and keys. The window calls init once the row
 * exists, which stores the title, wires the keys and fills the row through updateInfo. The counts
 * of worn and shown titles come from the player's list, not from the row, so a change in one row
 * alters what the others allow; ShowKeys brings a row in line without filling it again.
 */
using System.Globalization;

namespace EmberWilds;

/// <summary>The row of a title.</summary>
public partial class UI_TitleItem : Component
{
    private const int MostWorn = 3,
        MostShown = 5;

    /// <summary>One more kind of title beside those of <see cref="TitleKind"/>: a title whose row shows no progress.</summary>
    public const int WithoutProgress = 99;

    private static readonly Colour Faded = new(0.52f, 0.49f, 0.6f);

    public Image badge;
    public Label name_txt,
        des_txt;

    public SceneObject useBtnView;
    public SceneObject cancelBtnView;

    /// <summary>The button with which the player wears the title, which makes him stronger.</summary>
    public SceneObject useBtnFire;
    public SceneObject cancelBtnFire,
        lockIcon;

    public SceneObject alertPoint;
    public SceneObject wornCard;

    public TitleObj titleObj = null!;

    private static TitleListObj Titles => Registry.Player.Titles;
    private static bool AreEnoughWorn => Titles.getCurEquipCount() >= MostWorn;
    private static bool AreEnoughShown => Titles.getCurViewCount() >= MostShown;
    private bool IsLocked => !titleObj.IsEarned;
    private bool IsWorn => titleObj.IsWorn == 1;
    private bool IsShown => titleObj.IsSeenByOthers == 1;

    [PictureName]
    private static string Badge([CheckedWith("1..22")] int number) => $"Res_Texture/title/title_{number}";

    public static string TellChosen() =>
        Tell("激活属性", Titles.getCurEquipCount(), MostWorn)
        + "\n"
        + Tell("对外展示", Titles.getCurViewCount(), MostShown);

    public static string NameOf(GDETitleRootData title) =>
        $"{Util.getColorByRarity(title.rariry)}{LangUtil.getStr(title.name)}[-]";

    public void init(TitleObj titleObj)
    {
        this.titleObj = titleObj;
        useBtnView.OnClick(useBtnViewClick);
        cancelBtnView.OnClick(cancelBtnViewClick);
        useBtnFire.OnClick(useBtnFireClick);
        cancelBtnFire.OnClick(cancelBtnFireClick);
        updateInfo();
    }

    /// <summary>
    /// Filling the row also uses up the title's news: the dot is set from IsNews before NewlyEarned
    /// is cleared, and afterwards only the dot still tells that the title was new.
    /// </summary>
    public void updateInfo()
    {
        var title = titleObj.Record;
        badge.Art = Badge(Titles.allTitleList.IndexOf(titleObj) + 1);
        name_txt.Text = $"{NameOf(title)} [4BDAFF]: {EffectOf(title)}[-]";
        // Progress is capped at the goal, so 12 of 10 shows as 10/10.
        string progress =
            title.type == WithoutProgress
                ? ""
                : $"{Math.Min(titleObj.cur_progress, title.relu_value)}/{title.relu_value}";
        des_txt.Text = $"{LangUtil.getStr(title.desc, $"{title.relu_value}")}  {progress}";
        alertPoint.Active = titleObj.IsNews;
        titleObj.NewlyEarned = 0; // the player sees the title now, so it isn't new any more
        lockIcon.Active = IsLocked;
        badge.Tint = IsLocked ? Faded : Colour.White;
        ShowKeys();
    }

    private static string Tell(string what, int chosen, int most) =>
        $"{what} [FFD25C]{chosen}/{most}[-]" + (chosen < most ? "" : " 已满");

    /// <summary>
    /// Returns an empty text for an effect type without a name. Otherwise a value of 0.05 becomes
    /// +5%; seven digits at most keep rounding noise out of the text.
    /// </summary>
    private static string EffectOf(GDETitleRootData title)
    {
        string kind =
            title.effect_type == StatKind.Health ? "生命上限" : LangUtil.getBasePNameByType(title.effect_type);
        if (kind == "")
            return "";
        string percent = (title.effect_value * 100).ToString("G7", CultureInfo.InvariantCulture);
        return $"{LangUtil.getStr(kind)}+{percent}%";
    }

    /// <summary>
    /// Reaching a limit only makes the wear or show key refuse; which keys are visible depends on
    /// this title's own flags. A locked title shows none of the four.
    /// </summary>
    public void ShowKeys()
    {
        useBtnFire.Get<Button>().Refuses = AreEnoughWorn;
        useBtnView.Get<Button>().Refuses = AreEnoughShown;
        useBtnFire.Active = !IsLocked && !IsWorn;
        wornCard.Active = cancelBtnFire.Active = !IsLocked && IsWorn;
        useBtnView.Active = !IsLocked && !IsShown;
        cancelBtnView.Active = !IsLocked && IsShown;
    }
}
