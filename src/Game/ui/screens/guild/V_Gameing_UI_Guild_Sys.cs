/*
 * Holds the guild data and the components of the guild's windows, and makes them reachable for
 * other code. Awake puts this component into Registry.GuildWindows, which the boss rows and the
 * modifier window read to find Membership and each other, then has each part of the house wire its
 * own controls. The ref properties are second names for the fields, not copies: assigning to
 * Membership replaces curGuildData itself.
 */
namespace EmberWilds;

/// <summary>The windows of the guild's house.</summary>
public partial class V_Gameing_UI_Guild_Sys : Component
{
    /// <summary>What the server has told of the guild, and of the player's part in it.</summary>
    public GuildData curGuildData = new();

    /// <inheritdoc cref="curGuildData"/>
    public ref GuildData Membership => ref curGuildData;

    public V_Guild_Shop_UI v_Guild_Shop_UI;

    public ref V_Guild_Shop_UI ShopWindow => ref v_Guild_Shop_UI;

    public V_Guild_Chapter_UI v_Guild_Chapter_UI;

    public ref V_Guild_Chapter_UI ChapterWindow => ref v_Guild_Chapter_UI;

    public V_Guild_Recycling_UI v_Guild_Recycling_UI;

    public ref V_Guild_Recycling_UI RecyclingWindow => ref v_Guild_Recycling_UI;

    public V_Guild_Skill_UI v_Guild_Skill_UI;

    public ref V_Guild_Skill_UI SkillWindow => ref v_Guild_Skill_UI;

    public V_Guild_MineFight_UI v_Guild_MineFight_UI;

    public ref V_Guild_MineFight_UI VeinWindow => ref v_Guild_MineFight_UI;

    public V_Guild_Buff_UI v_Guild_Buff_UI;

    public ref V_Guild_Buff_UI BuffWindow => ref v_Guild_Buff_UI;

    public V_Guild_Operate_UI v_Guild_Operate_UI;

    public ref V_Guild_Operate_UI GuildBossWindow => ref v_Guild_Operate_UI;

    protected override void Awake()
    {
        // Code that goes through Registry.GuildWindows without a null check, such as the boss
        // rows, depends on this line having run.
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
