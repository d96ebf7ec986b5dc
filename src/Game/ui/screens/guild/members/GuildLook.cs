using System.Text.Json;

namespace EmberWilds;

/// <summary>The gear and skin of a guild's member, as his profile names them.</summary>
public sealed record GuildLook(string Gear, string GearRecords, string Skin)
{
    public static readonly GuildLook None = new(Gear: "", GearRecords: "", Skin: Noted.None);

    public static GuildLook Read(JsonElement row) =>
        new(row.Text("equip_list"), row.Text("item_about_list_2"), row.Text("player_skin", None.Skin));
}
