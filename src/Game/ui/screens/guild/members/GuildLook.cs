using System.Text.Json;

namespace EmberWilds;

/// <summary>What a person of the guild wears, as his profile says it.</summary>
public sealed record GuildLook(string Gear, string GearRecords, string Skin)
{
    /// <summary>The look of a person whose gear isn't known.</summary>
    public static readonly GuildLook None = new(Gear: "", GearRecords: "", Skin: Noted.None);

    public static GuildLook Read(JsonElement row) =>
        new(row.Text("equip_list"), row.Text("item_about_list_2"), row.Text("player_skin", None.Skin));
}
