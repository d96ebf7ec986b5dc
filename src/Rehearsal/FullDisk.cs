using System.Reflection;
using Engine;
using Microsoft.Data.Sqlite;

namespace EmberWilds.Rehearsal;

/// <summary>Lets a store refuse some entries, as if the disk were full.</summary>
public static class FullDisk
{
    /// <param name="store">The refusal lasts until the store is closed.</param>
    /// <param name="condition">A condition in SQL on the new "key" and "value", such as "length(new.value) > 100".</param>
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
