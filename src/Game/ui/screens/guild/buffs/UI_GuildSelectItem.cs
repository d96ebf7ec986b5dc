/*
 * Shows one guild with its ore and reports the player's choice. Init draws the shared card and
 * keeps the guild's data, which a click hands to the callback given through SetCallBack.
 */
namespace EmberWilds;

/// <summary>The row of a guild that the player can choose to weaken.</summary>
public sealed class UI_GuildSelectItem : GuildCard
{
    private static readonly Colour Ore = Colour.FromBytes(0, 255, 0);

    public Label oreCount_txt;
    public Button selectBtn;
    public Action<GuildRankData>? callback;
    public GuildRankData data = new();

    public void Init(GuildRankData data)
    {
        // Kept because the click comes later and must pass on the guild that this row shows.
        this.data = data;
        selectBtn.OnClick(clickSelectBtn);
        Draw(
            data.rank,
            data.id,
            data.ShownName,
            data.LeaderName,
            data.level,
            data.memberCount,
            seats: data.Seats
        );
        (oreCount_txt.Text, oreCount_txt.Tint) = (LangUtil.getStr("矿石数量: {0}", $"{data.mineral}"), Ore);
    }

    /// <summary>
    /// Read only at the click, so it may be set before or after Init; without it a click does
    /// nothing.
    /// </summary>
    public void SetCallBack(Action<GuildRankData> callback) => this.callback = callback;

    public void clickSelectBtn(SceneObject? btn) => callback?.Invoke(data);
}
