/*
 * Leads the bonus and burden buttons to one choice window, or tells the player why he can't give
 * one.
 */
namespace EmberWilds;

public partial class V_Guild_MineFight_UI
{
    public SceneObject guild_up_buff_btn;
    public SceneObject guild_up_buff_red;
    public SceneObject guild_down_buff_btn;
    public SceneObject guild_down_buff_red,
        rotGuildMine;

    public void openGuildUpBuffBtnClick(SceneObject? btn) => OpenBuffs(BuffType.Add);

    public void openGuildDownBuffBtnClick(SceneObject? btn) => OpenBuffs(BuffType.Sub);

    /// <summary>
    /// BuffRefusal checks the contest day first and then the uses left today; only null opens the
    /// window.
    /// </summary>
    private void OpenBuffs(BuffType type)
    {
        if (guildMineData.BuffRefusal(type) is { } refusal)
            Announce.Toast(refusal, seconds: 1);
        else
            Registry.GuildWindows.BuffWindow.openBuffChoose(type);
    }
}
