namespace EmberWilds;

/// <summary>The supply box of a secret realm, in the look of the realm's variant. It opens once all elites are dead.</summary>
public class M_Mi_Jing_Reward_Box : GuardedBox
{
    /// <summary>Closed, open, and the light round the closed one.</summary>
    public SceneObject init_type_img_A,
        open_type_img_A,
        shine_A,
        init_type_img_B,
        open_type_img_B,
        shine_B;
    public SceneObject dropPointStart,
        dropPointEnd;

    /// <summary>Only elites count.</summary>
    protected override int TooManyMonsters => 9999;
    protected override string Refusal => "先消灭掉所有精英怪后可打开物资箱";

    protected override void Awake()
    {
        ShowLook();
        WayAhead.LeadTo(Object); // the fights lie on the way to it
    }

    protected override void Open()
    {
        ShowLook();
        if (Registry.isInMiJingB)
            Registry.vGameingUIRoot!.StopMapClock(); // he may take his time over what he takes along
        SupplyBox.ThrowOut(Object, Registry.isInMiJingA ? "mi_jing_A_drop" : "mi_jing_B_drop");
        var exits = Registry.curVMapService_Main!.Object.AllBelow<V_Go_Next_Map>();
        WayAhead.LeadTo(exits.FirstOrDefault(exit => exit.mi_Jing_Reward_Box == this)?.Object);
    }

    private void ShowLook()
    {
        init_type_img_A.Active = shine_A.Active = Registry.isInMiJingA && !isOpen;
        init_type_img_B.Active = shine_B.Active = Registry.isInMiJingB && !isOpen;
        open_type_img_A.Active = Registry.isInMiJingA && isOpen;
        open_type_img_B.Active = Registry.isInMiJingB && isOpen;
    }
}
