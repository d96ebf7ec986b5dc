/*
 * Shows one row of a follower's talents, a pair of which one may be picked. init must come first,
 * since the row number, unlock level and pick all derive from the talents it stores. A click makes
 * this the item in Registry.ChosenFollowerTalent and shows its info; useThisOne then records the
 * pick and refreshes the windows. Picks are read from Wearer.LastViewedFollower, which must not be
 * null.
 */
namespace EmberWilds;

/// <summary>Two talents of a follower, of which one is picked for good.</summary>
public class UI_FollowerTalentItem : Component
{
    public const int A = 1,
        B = 2;
    private static readonly Colour Dark = Colour.Parse("585858");

    public TalentObj talentObj_a = null!,
        talentObj_b = null!;

    /// <summary>Talent a first, then talent b.</summary>
    [Count(2)]
    public SceneObject[] talent_keys,
        choose_imgs,
        alert_points,
        picked_marks;

    [Count(2)]
    public Image[] talent_icons;
    public Label level_txt;
    public SceneObject arrow;

    public int curClick = A;

    /// <summary>
    /// Holds one entry for each row already picked, in row order; "b" means the second talent and
    /// any other text the first. With two entries, rows 1 and 2 are done and row 3 is next.
    /// </summary>
    private static List<string> Picks => Wearer.LastViewedFollower!.Talents.curGetTalentList;

    public int row => talentObj_a.row;

    /// <summary>
    /// Rows count from 1 and the array from 0, so row 1 reads entry 0.
    /// </summary>
    public int UnlockLevel => Consts.const_follower_talent_unlock_level[row - 1];

    public bool hasLevelOk => Registry.Player.curLevel >= UnlockLevel;

    /// <summary>The talent that was picked: <see cref="A"/> or <see cref="B"/>; null while neither is.</summary>
    public int? Pick =>
        row > Picks.Count ? null
        : Picks[row - 1] == "b" ? B
        : A;

    /// <summary>
    /// The player must have picked a talent from each earlier row, and must have reached <see cref="UnlockLevel"/>.
    /// </summary>
    public bool MayPick => row == Picks.Count + 1 && hasLevelOk;

    public TalentObj Shown => curClick == B ? talentObj_b : talentObj_a;

    public void init(TalentObj a, TalentObj b)
    {
        (talentObj_a, talentObj_b) = (a, b);
        talent_keys[0].OnClick(_ => talentItemBtnClick(A));
        talent_keys[1].OnClick(_ => talentItemBtnClick(B));
        hideChooseBg();
        updateInfo();
    }

    public void updateInfo()
    {
        foreach (var (i, talent) in ((TalentObj[])[talentObj_a, talentObj_b]).Index())
        {
            bool isPicked = Pick == i + 1;
            talent_icons[i].Art = UI_TalentItem.IconOf(talent.Record.imgId);
            // Both talents are bright while the choice is open. Afterwards only the picked one
            // stays bright, and a row that is still locked is dark throughout.
            talent_icons[i].Tint = isPicked || MayPick ? Colour.White : Dark;
            picked_marks[i].Active = isPicked;
            alert_points[i].Active = MayPick;
        }
        level_txt.Text = ItemSlot.Level(UnlockLevel);
        level_txt.Alpha = hasLevelOk ? 1 : 0.5f;
        arrow.Active = row < Consts.const_follower_talent_row_count;
    }

    public void talentItemBtnClick(int choice)
    {
        // The old frame is hidden before the new one shows. This also covers a change from A to B
        // within the same item.
        Registry.ChosenFollowerTalent?.hideChooseBg();
        (Registry.ChosenFollowerTalent, curClick) = (this, choice);
        showChooseBg(choice);
        Registry.ShelterWindows.showFollowerTalentInfo(this);
    }

    public void showChooseBg(int choice) => choose_imgs[choice - 1].Active = true;

    public void hideChooseBg() => choose_imgs[0].Active = choose_imgs[1].Active = false;

    public void useThisOne()
    {
        if (!MayPick)
            return;
        var (follower, window) = (Wearer.LastViewedFollower!, Registry.ShelterWindows);
        // The talent must be added before ComputeStats, so that the new stats can include it. It
        // also makes MayPick false, so a second press does nothing.
        follower.Talents.addOneNewTalent(curClick);
        follower.ComputeStats();
        Announce.Toast("天赋启用成功！", seconds: 1);
        Audio_Util.Play("ui_talent_level_up");
        window.updateFollowerInfo();
        window.updateFollowerTalentInfo();
        // Repeats the selection once the pick is stored, so that the info is drawn from the new
        // state.
        talentItemBtnClick(curClick);
        Cheer.Flash(talent_icons[curClick - 1]);
        window.follower_info_body.Act("attack");
    }
}
