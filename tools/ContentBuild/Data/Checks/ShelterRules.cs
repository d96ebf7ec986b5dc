using EmberWilds;

namespace ContentBuild.Data.Checks;

/// <summary>Checks the field "point" of what players hand in at the shelter: not 0 for supplies, and 1 for goods that are counted by the piece.</summary>
public static class ShelterRules
{
    public static void Check(DataSet data)
    {
        if (!data.Has("BaseCity") || !data.Has("Item"))
            return;
        foreach (
            string key in (string[])
                [.. Consts.supplyFoodDict, .. Consts.supplyWaterDict, .. Consts.supplyHpDict]
        )
            if (data["Item"].Find(key) is { } item && item["point"] == "0")
                data.Fault(item, "supplies need points, or the shelter takes them for nothing");
        string[] counted = ["m1_key", "m2_key", "m3_key", "bulle_key1", "bulle_key2"];
        foreach (
            string key in data["BaseCity"]
                .Records.SelectMany(level => counted.Select(field => level[field]))
                .Distinct()
        )
            if (data["Item"].Find(key) is { } item && item["point"] != "1")
                data.Fault(item, "the shelter counts this by the piece, so its point must be 1");
    }
}
