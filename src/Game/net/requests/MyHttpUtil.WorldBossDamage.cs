/*
 * Reports the account's damage to the world boss and compares the server's time in the answer with
 * that of the answer before. If a new day has begun during the fight, the player is sent back to
 * the camp.
 */
using System.Globalization;

namespace EmberWilds;

public static partial class MyHttpUtil
{
    public static DateTime lastDateTime;

    /// <summary>
    /// Another name for the same storage: a write to either one changes both.
    /// </summary>
    public static ref DateTime LastBossDamageAnswer => ref lastDateTime;

    public static void updateWorldBossDamage() =>
        Report(
            "boss_damage",
            Registry.Account.WorldBossDamageInTenThousands.ToString("#.#", CultureInfo.InvariantCulture),
            data =>
            {
                // With the last answer at 23:50, one at 23:59:30 already counts as the next day.
                // MinValue means that no answer has come yet.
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
