namespace EmberWilds;

/// <summary>The guild's house. Each of its panels has a folder, with its own part of this class or a window of its own.</summary>
public partial class V_Gameing_UI_Guild_Sys : Component
{
    public GuildData curGuildData = new();

    public V_Guild_Shop_UI v_Guild_Shop_UI;
    public V_Guild_Chapter_UI v_Guild_Chapter_UI;
    public V_Guild_Recycling_UI v_Guild_Recycling_UI;
    public V_Guild_Skill_UI v_Guild_Skill_UI;
    public V_Guild_MineFight_UI v_Guild_MineFight_UI;
    public V_Guild_Buff_UI v_Guild_Buff_UI;
    public V_Guild_Operate_UI v_Guild_Operate_UI;

    protected override void Awake()
    {
        Registry.GuildWindows = this;
        GuildConst.Init();
        WireEntry();
        WireList();
        WireFounding();
        WireHall();
        WireRankings();
        WireMembers();
        WireApplications();
        WireSignIn();
        WireSalary();
        WireDonations();
    }
}
