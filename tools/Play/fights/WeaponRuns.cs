/*
 * Fights a crowd of five with one weapon of each family that the pattern picks, at both frame
 * rates. All names the run after the part of the key before the first underscore; Arm, handed over
 * as Prepare, puts the weapon into the player's bag and slots, and Fight finds it again by that
 * name.
 */
using System.Numerics;
using System.Text.RegularExpressions;
using EmberWilds;

namespace Play;

internal static partial class WeaponRuns
{
    private const int Crowd = 5;
    private const float Distance = 2.4f;

    public static IEnumerable<Run> All() =>
        from rate in Fights.AtBothFrameRates
        from key in Fights.Rows("Item").Select(item => item["key"])
        where OneOfEachFamily().IsMatch(key)
        select new Run(key[..key.IndexOf('_')], rate with { Prepare = player => Arm(player, key) }, Fight);

    [GeneratedRegex(@"^(near|usp|ak)\d+_10_1$")]
    private static partial Regex OneOfEachFamily();

    private static void Arm(PlayerObj player, string key)
    {
        var weapons = player.UsualWeapons;
        var item = new CollectObj(key, 1);
        player.Bag.Items.Add(item);
        weapons.changeOneWeapon(item);
        weapons.setCurWeapon(Array.FindIndex(weapons.Slots, weapon => weapon?.Item == item));
        SaveUtil.SavePlayerItemList();
        SaveUtil.saveNormalWeaponList();
    }

    private static void Fight(Trial trial)
    {
        // The underscore keeps near1 from matching a key such as near12_10_1.
        string family = trial.Name + "_";
        var arena = trial.EnterArena();
        var weapons = trial.Session.Player.UsualWeapons.Slots;
        int slot = Array.FindIndex(
            weapons,
            weapon => weapon?.Item.Key.StartsWith(family, StringComparison.Ordinal) == true
        );
        trial.Player.OnlySlot = slot >= 0 ? slot : throw trial.Player.Failure("the weapon is in no slot");
        trial.Player.UsesSkills = false;
        for (int i = 0; i < Crowd; i++)
        {
            // Steps of 72 degrees on a circle of 2.4; even numbers give three peopleA, odd ones
            // two fat.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Crowd);
            arena.Release(i % 2 == 0 ? "peopleA" : "fat", new Vector2(cos, sin) * Distance);
        }
        Fights.Win(trial);
    }
}
