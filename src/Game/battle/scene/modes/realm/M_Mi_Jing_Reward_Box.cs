using static EmberWilds.MyGameGolbal;

namespace EmberWilds;

/// <summary>The supply box of a secret realm, in the look of the realm's variant. It opens once all elites are dead.</summary>
public class M_Mi_Jing_Reward_Box : PlayerZone
{
    private const int AnyNumberOfMonsters = 9999;

    /// <summary>Closed, open, and the light round the closed one.</summary>
    public SceneObject init_type_img_A,
        open_type_img_A,
        shine_A,
        init_type_img_B,
        open_type_img_B,
        shine_B;
    public SceneObject dropPointStart,
        dropPointEnd;
    public bool isOpen;

    protected override void Awake()
    {
        ShowLook();
        WayAhead.LeadTo(Object); // the fights lie on the way to it
    }

    protected override void PlayerEnters()
    {
        if (isOpen)
            return;
        if (!Util.checkClearMonster(false, false, AnyNumberOfMonsters))
        {
            Announce.Toast("先消灭掉所有精英怪后可打开物资箱", seconds: 3);
            return;
        }
        isOpen = true;
        ShowLook();
        SupplyBox.ThrowOut(Object, isInMiJingA ? "mi_jing_A_drop" : "mi_jing_B_drop");
        var exits = curVMapService_Main!.Object.AllBelow<V_Go_Next_Map>();
        WayAhead.LeadTo(exits.FirstOrDefault(exit => exit.mi_Jing_Reward_Box == this)?.Object);
    }

    private void ShowLook()
    {
        init_type_img_A.Active = shine_A.Active = isInMiJingA && !isOpen;
        init_type_img_B.Active = shine_B.Active = isInMiJingB && !isOpen;
        open_type_img_A.Active = isInMiJingA && isOpen;
        open_type_img_B.Active = isInMiJingB && isOpen;
    }
}
