using System.Globalization;

namespace EmberWilds;

public static partial class MyHttpUtil
{
    private const string UploadsKey = "client_update_value_by_time";

    public static int report_power;

    /// <summary>The number of the next upload of the power rating, counted from 1; the save keeps it.</summary>
    public static float client_update_value_by_time;

    public static ref float PowerUploads => ref client_update_value_by_time;

    /// <summary>1 once an upload of the power rating has arrived since the game was started.</summary>
    public static int client_status;

    public static bool HasUploadedPower => client_status != 0;

    public static void updatePowerRank()
    {
        if (Registry.Player.curLevel < LeastRankedLevel)
            return;
        string saved = SaveUtil.ReadRecord(UploadsKey);
        PowerUploads =
            saved.Length == 0 ? 1
            : float.TryParse(saved, CultureInfo.InvariantCulture, out float count) ? count
            : 0;
        report_power = Registry.Player.AnnouncedPower;
        string board = $"power_rank_{ClacUtil.CurrentPowerSeason()}";
        var fields = Fields(
            ("rankName", board),
            ("rankValue", Text(report_power)),
            ("clientValue", Text(PowerUploads)),
            ("clientStatus", Text(client_status))
        );
        Ask(
            "user.updateRank",
            fields,
            _ =>
            {
                RefreshOwnPlace();
                client_status = 1;
                SaveUtil.WriteRecord(UploadsKey, Text(++PowerUploads));
            }
        );
    }
}
