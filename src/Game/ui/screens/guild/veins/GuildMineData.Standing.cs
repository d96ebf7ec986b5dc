using System.Text.Json;

namespace EmberWilds;

public sealed partial class GuildMineData
{
    /// <summary>
    /// The guild's place among all guilds by the ore that its members have dug in the latest contest; below 1 for none.
    /// </summary>
    public int rank;

    public int mineral;

    /// <summary>
    /// The time of the last reply that <see cref="SetMineBuff"/> has read.
    /// </summary>
    public DateTime curTime;

    public List<GuildMineBuff> addBuffs = [];

    public ref List<GuildMineBuff> HelpsAndBurdens => ref addBuffs;

    public List<GuildMineLog> logbuffs = [];

    /// <summary>Reads all that the server tells of the contest.</summary>
    public void SetMineBuff(JsonElement reply)
    {
        HelpsAndBurdens = [];
        curTime = Registry.LastServerTime;
        GuildRows.ReadUntilBadField(() =>
        {
            ReadStanding(reply);
            foreach (var buff in reply.GetProperty("mine").GetProperty("buff").EnumerateArray())
                if (MathF.Round(buff.RequiredNumber("level"), 3) is not 0 and var value)
                    HelpsAndBurdens.Add(new(buff.RequiredInteger("name"), value));
            curTime = ClacUtil.intToTime(reply.Number("time"));
        });
    }

    /// <inheritdoc cref="SetMineBuff"/>
    public void ReadContest(JsonElement reply) => SetMineBuff(reply);

    /// <summary>Reads only the guild's place and its ore.</summary>
    public void SetStanding(JsonElement reply) => GuildRows.ReadUntilBadField(() => ReadStanding(reply));

    public void SetMineLog(JsonElement reply) => logbuffs = GuildRows.Of(reply, "logs", GuildMineLog.Read);

    private void ReadStanding(JsonElement reply)
    {
        var mine = reply.GetProperty("mine");
        rank = mine.IntegerOrZero("rank");
        mineral = mine.IntegerOrZero("mineral");
    }
}
