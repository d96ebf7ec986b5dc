/*
 * Draws one talent in the tree and reports a tap on it. init binds the badge to its talent and
 * sets what stays the same, while updateInfo repaints what depends on the level, the lock and the
 * free points. It must therefore run again after any of these change.
 */
namespace EmberWilds;

/// <summary>The badge of one talent.</summary>
public class UI_TalentItem : Component, IChoosable
{
    private static readonly Colour Locked = new(0.5f, 0.5f, 0.5f),
        Growing = new(0, 1, 0);

    /// <summary>
    /// Null until init has run; Lock, getCurColArr and updateInfo all read it.
    /// </summary>
    public TalentObj talentObj_a = null!;

    /// <summary>
    /// Returns a reference to the field, so the assignment in init writes talentObj_a itself.
    /// </summary>
    public ref TalentObj Talent => ref talentObj_a;
    public Image talent_icon_a;
    public Label talent_level_a,
        talent_name;
    public SceneObject talent_level_obj_a,
        choose_img_a,
        talent_lock,
        talent_full;

    public SceneObject talent_ready;

    private static TalentListObj Tree => Registry.Player.Talents;

    /// <summary>
    /// Worked out on each read from the player's current tree, so it can't go stale after another
    /// talent is raised.
    /// </summary>
    public TalentLock Lock => TalentRules.LockOf(Tree, Talent);

    [PictureName]
    public static string IconOf([CheckedWith("Talent.imgId")] int picture) => $"Res_Texture/talent/{picture}";

    public void init(TalentObj talent)
    {
        Talent = talent;
        talent_icon_a.Art = IconOf(talent.Record.imgId);
        talent_name.Text = talent.Record.name;
        Object.OnClick(_ =>
        {
            Audio_Util.Play("ui_click");
            Registry.ShelterWindows.ChooseTalent(this);
        });
    }

    /// <summary>
    /// RaiseTalent saves the whole column that holds this talent, not the single talent.
    /// </summary>
    public Dictionary<string, List<TalentObj>> getCurColArr() => TalentRules.Column(Tree, Talent.col);

    public void updateInfo()
    {
        bool isOpen = Lock == TalentLock.None,
            isFull = TalentRules.IsAtTop(Talent);
        talent_icon_a.Tint = talent_name.Tint = isOpen ? Colour.White : Locked;
        talent_level_obj_a.Active = isOpen;
        talent_lock.Active = !isOpen;
        talent_level_a.Text = $"{Talent.curLevel}/{Talent.Record.max_level}";
        talent_level_a.Tint = isFull ? Colour.White : Growing;
        talent_full.Active = isFull;
        // Depends on the points of the whole tree, so spending the last one changes other badges
        // too.
        talent_ready.Active = isOpen && !isFull && Tree.FreePoints > 0;
    }

    public void showChooseBg() => choose_img_a.Active = true;

    public void hideChooseBg() => choose_img_a.Active = false;
}
