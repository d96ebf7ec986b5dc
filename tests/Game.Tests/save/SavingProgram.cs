/*
 * Saves without end into one folder, so that the records left by a killed process can be checked
 * for tearing. Run reopens the world after ten rounds. Each round writes two records in one
 * planned action, runs a frame that carries it out, and then restores a packed copy with the same
 * round number. Number turns a stored record back into its round.
 */
using Engine;

namespace EmberWilds.Tests;

/// <summary>A process that does nothing but save, round after round, until it is killed.</summary>
public static class SavingProgram
{
    public const int RecordsOnlyInCopy = 20;
    public const string Prefix = "zd3_7@",
        BagKey = Prefix + "bag",
        ExperienceKey = Prefix + "Player_cur_exp",
        CopyKey = Prefix + "copy";

    private const int RoundsBetweenStarts = 10,
        ShortRecord = 2000,
        LongRecord = 50_000;

    public static string File(string folder) => Path.Combine(folder, "player.db");

    public static void Run(string folder)
    {
        while (true)
            SaveRounds(folder);
    }

    private static void SaveRounds(string folder)
    {
        using var world = new World(new WorldSetup(TestGame.Content) { SaveFolder = folder });
        Registry.SavePrefix = Prefix;
        SaveUtil.ListKeysOfSlot();
        int last = Number(SaveUtil.ReadRecord("bag"));
        // The count goes on from the stored bag: after round 20 this opening saves rounds 21 to
        // 30.
        for (int round = last + 1; round <= last + RoundsBetweenStarts; round++)
        {
            // One action changes two records
            world.Delays.Plan(
                0,
                () =>
                {
                    SaveUtil.WriteRecord("Player_cur_exp", Record(round, ShortRecord));
                    SaveUtil.WriteRecord("bag", Record(round, LongRecord));
                }
            );
            world.Frame(Clock.StepSeconds);
            CloudSave.Restore(Pack(round));
            Console.WriteLine(round);
        }
    }

    private static string Pack(int round) =>
        string.Join(
            "@@@",
            Enumerable
                .Range(0, RecordsOnlyInCopy)
                .Select(i => $"{CopyKey}{i}###{Record(round, ShortRecord)}")
                .Append($"{ExperienceKey}###{Record(round, ShortRecord)}")
                .Append($"{BagKey}###{Record(round, LongRecord)}")
        );

    private static string Record(int round, int length) => $"{round}|{new string('x', length)}|{round}";

    /// <summary>
    /// The round stands at both ends with filler between, so a record that was cut short or mixed
    /// from two rounds differs from the one rebuilt here. An empty record counts as round 0.
    /// </summary>
    public static int Number(string record)
    {
        if (record.Length == 0)
            return 0;
        int round = int.Parse(record.Split('|')[0]);
        return record == Record(round, LongRecord) || record == Record(round, ShortRecord)
            ? round
            : throw new InvalidDataException($"a torn record: {record[..20]}");
    }
}
