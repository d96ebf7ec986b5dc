/*
 * One box serves both secret realms, and the Registry flags decide its drop and which set of
 * images is shown. Winning and opening are separate steps: Win records a passed headquarters
 * floor, while Open throws out the reward, stops the headquarters clock and points the way to the
 * exit. The floor thus counts even if the box stays shut.
 */
namespace EmberWilds;

/// <summary>The supply box of a secret realm.</summary>
public class M_Mi_Jing_Reward_Box : GuardedBox
{
    public SceneObject init_type_img_A,
        init_type_img_B;

    public SceneObject open_type_img_A,
        open_type_img_B;

    public SceneObject shine_A,
        shine_B;

    public SceneObject dropPointStart;
    public SceneObject dropPointEnd;

    protected override int Kind =>
        Registry.IsBreakingUpMeeting ? SupplyBox.BrokenUpMeeting : SupplyBox.Headquarters;

    /// <summary>Only elites keep the box shut.</summary>
    protected override int TooManyMonsters => 9999;
    protected override string Refusal => "先消灭掉所有精英怪后可打开物资箱";

    protected override void Awake()
    {
        ShowLook();
        WayAhead.LeadTo(Object);
    }

    protected override void Win()
    {
        base.Win();
        if (Registry.IsInHeadquarters)
            CountFloor();
    }

    protected override void Open()
    {
        // ShowLook reads isOpen, so the flag must already be true here for the opened images to
        // appear.
        ShowLook();
        if (Registry.IsInHeadquarters)
            Registry.Hud.StopMapClock();
        SupplyBox.ThrowOut(Object, SupplyBox.DropOf(Kind)!);
        var exits = Registry.CurrentMap.Object.AllBelow<V_Go_Next_Map>();
        // Looks for the exit that names this very box; if none does, LeadTo gets null.
        WayAhead.LeadTo(exits.FirstOrDefault(exit => exit.mi_Jing_Reward_Box == this)?.Object);
    }

    private static void CountFloor()
    {
        var account = Registry.Account;
        // Only a floor above the record counts. With 5 floors passed, winning floor 5 again
        // changes nothing, while winning floor 6 raises the record to 6.
        if (account.HeadquartersFloorInFight <= account.HeadquartersFloorsPassed)
            return;
        // Raised first, so that neither the upload nor the save runs with the old number.
        account.HeadquartersFloorsPassed++;
        MyHttpUtil.updateMiJingBLevelForRank();
        SaveUtil.SaveRealms();
        Registry.Hud.TellOnArrival(
            LangUtil.getStr("总部第{0}层已通过", $"{account.HeadquartersFloorsPassed}")
        );
    }

    private void ShowLook()
    {
        init_type_img_A.Active = shine_A.Active = Registry.IsBreakingUpMeeting && !isOpen;
        init_type_img_B.Active = shine_B.Active = Registry.IsInHeadquarters && !isOpen;
        open_type_img_A.Active = Registry.IsBreakingUpMeeting && isOpen;
        open_type_img_B.Active = Registry.IsInHeadquarters && isOpen;
    }
}
