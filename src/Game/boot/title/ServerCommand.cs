/*
 * Applies a command string, built as a verb, "@" and a list, to one player's bag or titles. Run
 * passes it to Do, which picks the branch by verb, while Stacks and Number read the list. What
 * goes wrong on the way ends in Run's log and doesn't reach the caller.
 */
using System.Globalization;

namespace EmberWilds;

/// <summary>Carries out what the server has ordered for one player, such as "ADD@other2,100|other3,5".</summary>
public static class ServerCommand
{
    public static void Run(string command, PlayerObj player)
    {
        if (command.Length == 0)
            return;
        try
        {
            Do(command, player);
        }
        catch (Exception error)
        {
            Log.Error($"the server's command \"{command}\" fails", error);
        }
    }

    private static void Do(string command, PlayerObj player)
    {
        if (command == "OPEN_NEW_YEAR")
            Registry.HasServerOpenedNewYear = true;
        // "OPEN_NEW_YEAR" has no "@", so it sets its flag above and leaves here, before the
        // uploads.
        if (command.Split('@') is not [var verb, var list, ..])
            return;
        try
        {
            if (verb == "DEL")
                foreach (var (key, count) in Stacks(list))
                    player.Bag.Spend(key, count);
            else if (verb == "ADD")
                foreach (var (key, count) in Stacks(list))
                    player.Bag.Gain(new CollectObj(key, count), sourceInServerLog: "登录命令", isTold: false);
            else if (verb == "TITLE" && list.Split(',') is [var titleKind, var deeds, ..])
                player.Titles.NoteChange(Number(titleKind), Number(deeds));
        }
        finally
        {
            // Stacks reads lazily, so entries ahead of a malformed one have already changed the
            // bag when it throws. The finally uploads them even then.
            MyHttpUtil.UploadSave();
            MyHttpUtil.UploadSave(isByHand: true); // also replaces the copy that players make by hand
        }
    }

    private static IEnumerable<(string Key, int Count)> Stacks(string list) =>
        list.Split('|', StringSplitOptions.RemoveEmptyEntries)
            .Select(s => s.Split(','))
            .Select(s => (s[0], Number(s[1])));

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
