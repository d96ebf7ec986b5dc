namespace EmberWilds;

// The buttons that offer bonuses for the player's own guild, and burdens for another guild
public partial class V_Guild_MineFight_UI
{
    /// <summary>The button that offers bonuses for the player's own guild.</summary>
    public SceneObject guild_up_buff_btn;
    public SceneObject guild_up_buff_red;

    /// <summary>The button that offers burdens for another guild.</summary>
    public SceneObject guild_down_buff_btn;
    public SceneObject guild_down_buff_red,
        rotGuildMine;

    /// <summary>Offers bonuses for the player's own guild.</summary>
    public void openGuildUpBuffBtnClick(SceneObject? btn) => OpenBuffs(BuffType.Add);

    /// <summary>Offers burdens for another guild.</summary>
    public void openGuildDownBuffBtnClick(SceneObject? btn) => OpenBuffs(BuffType.Sub);

    private void OpenBuffs(BuffType type)
    {
        if (guildMineData.BuffRefusal(type) is { } refusal)
            Announce.Toast(refusal, seconds: 1);
        else
            Registry.GuildWindows.BuffWindow.openBuffChoose(type);
    }
}
