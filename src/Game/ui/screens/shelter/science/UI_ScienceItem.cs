/*
 * Shows one science in its column and passes a choice on to the shelter's windows. init must come
 * first, because it sets the science and the column that the other methods read; updateInfo then
 * paints the cell and has to be called again when a level changes. Whether the science is open
 * depends on the one above it, so a level gained there can change this cell as well.
 */
namespace EmberWilds;

/// <summary>The cell of one science on the blackboard.</summary>
public class UI_ScienceItem : Component, IChoosable, ITouched
{
    private const int Open = 1,
        Locked = 2;

    private static readonly Colour Greyed = new(0.5019608f, 0.5019608f, 0.5019608f),
        Growing = new(0, 1, 0);

    public ScienceObj scienceObj = null!;
    public List<ScienceObj> curColArr = [];
    public Image science_icon;
    public Label science_level,
        science_name;
    public SceneObject science_level_obj,
        choose_img,
        arrow,
        working_icon;

    public SceneObject ready_mark;
    public SceneObject lock_icon;

    /// <summary>
    /// The working icon isn't just a picture here: whether it is active decides if the science
    /// counts as running. showWorking and hideWorking therefore change the state, too.
    /// </summary>
    public ResearchState State =>
        ResearchRules.StateOf(
            scienceObj,
            working_icon.Active,
            getScienceShowType() == Open,
            Registry.Account.ShelterLevel
        );

    [PictureName]
    public static string Icon([CheckedWith("Science.imgId")] int imgId) => $"Res_Texture/science/{imgId}";

    public void init(ScienceObj scienceObj)
    {
        this.scienceObj = scienceObj;
        // Needs the field set just above, as getCurColArr reads the column number from it.
        curColArr = getCurColArr();
    }

    /// <summary>
    /// Returns the sciences in the column of this one. Columns are counted from 1, but their names begin with "col0".
    /// </summary>
    public List<ScienceObj> getCurColArr() => Registry.Player.Research.Columns["col" + (scienceObj.col - 1)];

    /// <summary><see cref="Open"/> or <see cref="Locked"/>.</summary>
    public int getScienceShowType() =>
        scienceObj.row == 1 || curColArr[scienceObj.row - 2].curLevel >= ResearchRules.OpeningLevel
            ? Open
            : Locked;

    public void updateInfo()
    {
        // Rows count from 1 and the list from 0, so row 3 looks at curColArr[1], the science of
        // row 2, and opens once that has level 4. Row 1 is open from the start, which also keeps
        // the index from falling below 0.
        bool isOpen = getScienceShowType() == Open;
        science_icon.Art = Icon(scienceObj.Record.imgId);
        science_name.Text = LangUtil.getStr(scienceObj.Record.name);
        science_icon.Tint = isOpen ? Colour.White : Greyed;
        science_name.Alpha = isOpen ? 1 : 0.5f;
        science_level_obj.Active = isOpen;
        lock_icon.Active = !isOpen;
        science_level.Text = ItemSlot.Level(scienceObj.curLevel);
        // Green while the science can still grow, white once it is complete.
        science_level.Tint = scienceObj.curLevel >= scienceObj.maxLevel ? Colour.White : Growing;
        // The arrow leads to the science below, so the sixth and last row has none.
        arrow.Active = scienceObj.row < ResearchRules.SciencesOfColumn;
    }

    /// <summary>
    /// Makes no sound, unlike OnClick, so code can choose a cell without a click being heard.
    /// </summary>
    public void Choose()
    {
        // Passed by reference so that the registered choice itself can be replaced by this cell.
        RowList.Choose(ref Registry.ChosenScience, this);
        Registry.ShelterWindows.showScienceInfo(this);
    }

    public void OnClick()
    {
        Audio_Util.Play("ui_science_select");
        Choose();
    }

    public void showChooseBg() => choose_img.Active = true;

    public void hideChooseBg() => choose_img.Active = false;

    public void showWorking() => working_icon.Active = true;

    public void hideWorking() => working_icon.Active = false;
}
