using System.Globalization;

namespace EmberWilds;

// The damage that the player has done to the world boss, which is counted anew every day
public static partial class MyHttpUtil
{
    /// <summary>
    /// When the server last answered an upload of damage to the world boss. While this is DateTime.MinValue, the next
    /// answer can't tell whether a day has passed.
    /// </summary>
    public static DateTime lastDateTime;

    public static ref DateTime LastBossDamageAnswer => ref lastDateTime;

    public static void updateWorldBossDamage() =>
        Report(
            "boss_damage",
            Registry.Account.WorldBossDamageInTenThousands.ToString("#.#", CultureInfo.InvariantCulture),
            data =>
            {
                var now = ClacUtil.intToTime(data.Number("time"));
                // The last minute before midnight already counts for the new day
                bool hasDayChanged =
                    LastBossDamageAnswer != DateTime.MinValue
                    && now.AddMinutes(1).Day != LastBossDamageAnswer.Day;
                if (hasDayChanged && Registry.IsInWorldBossFight)
                {
                    Registry.Hud?.goToMap(MapId.Camp, areaId: default);
                    Registry.Hud?.showAlertTxt("世界首领已跨天重置，请重新进入");
                }
                LastBossDamageAnswer = now;
            }
        );
}
