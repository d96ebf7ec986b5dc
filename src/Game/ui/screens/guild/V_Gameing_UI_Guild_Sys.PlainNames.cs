namespace EmberWilds;

// Code says these for members whose given names don't tell what they hold
public partial class V_Gameing_UI_Guild_Sys
{
    /// <summary>What the server has told of it, and of the player's part in it.</summary>
    public ref GuildData Membership => ref curGuildData;

    /// <inheritdoc cref="v_Guild_MineFight_UI"/>
    public ref V_Guild_MineFight_UI VeinWindow => ref v_Guild_MineFight_UI;

    public ref V_Guild_Operate_UI GuildBossWindow => ref v_Guild_Operate_UI;

    /// <inheritdoc cref="v_Guild_Buff_UI"/>
    public ref V_Guild_Buff_UI BuffWindow => ref v_Guild_Buff_UI;

    public ref V_Guild_Chapter_UI ChapterWindow => ref v_Guild_Chapter_UI;

    public ref V_Guild_Recycling_UI RecyclingWindow => ref v_Guild_Recycling_UI;

    public ref V_Guild_Skill_UI SkillWindow => ref v_Guild_Skill_UI;

    public ref V_Guild_Shop_UI ShopWindow => ref v_Guild_Shop_UI;
}
