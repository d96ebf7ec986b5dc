using System.Reflection;
using Engine;
using Microsoft.Data.Sqlite;

namespace EmberWilds.Rehearsal;

/// <summary>Lets the disk refuse some of what a store writes, as a full one would.</summary>
public static class FullDisk
{
    /// <param name="store">Until it is closed.</param>
    /// <param name="condition">In the driver's language, for the new "key" and "value", such as "length(new.value) > 100".</param>
    public static void Refuse(Preferences store, string condition)
    {
        var file = (SqliteConnection)FileIn(FileIn(store));
        using var command = file.CreateCommand();
        command.CommandText =
            $"CREATE TEMP TRIGGER full_disk BEFORE INSERT ON main.entries WHEN {condition} BEGIN SELECT RAISE(ABORT, 'the disk is full'); END";
        command.ExecuteNonQuery();
    }

    private static object FileIn(object owner) =>
        owner.GetType().GetField("_file", BindingFlags.NonPublic | BindingFlags.Instance)!.GetValue(owner)!;
}
