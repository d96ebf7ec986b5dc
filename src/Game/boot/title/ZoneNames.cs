namespace EmberWilds;

/// <summary>The names that the operator of a server gives to its zones.</summary>
public static class ZoneNames
{
    private static readonly Dictionary<string, string> Chosen = [];

    public static void Learn(IEnumerable<ServerInfo> zones)
    {
        Chosen.Clear();
        foreach (var zone in zones)
            if (zone.name.Length > 0 && zone.name != Usual(zone.id))
                Chosen[zone.id] = zone.name;
    }

    /// <param name="noted">What the zone was called when somebody noted it, in case the server no longer has it.</param>
    public static string Of(string id, string noted = "") =>
        Chosen.GetValueOrDefault(id) ?? (noted.Length > 0 ? noted : Usual(id));

    public static string OnPlayerCard(string id) => "区服: " + (Chosen.GetValueOrDefault(id) ?? "废土" + id);

    private static string Usual(string id) => LangUtil.getStr("废土{0}区", id);
}
