/*
 * Makes a resident's public profile by running a game session that stays at the title. Its Prepare
 * step shapes the account in place: Travel opens chapters, Explore sets the progress in the modes,
 * Taste chooses gear and looks, and Pose picks what is on show. Write comes last and reads the
 * finished player and account into columns. The random choices are seeded with the resident's
 * number, so they can be repeated.
 */
using EmberWilds;
using EmberWilds.Rehearsal;
using EmberWilds.Server.Residents;
using Engine;

namespace Residents;

/// <summary>Makes the account of a usual player at a resident's level, and lets the game write its profile.</summary>
internal static class Portrait
{
    private const int CampLevel = 10,
        ShelterLevel = 15;

    /// <param name="number">Makes each resident different.</param>
    public static Dictionary<string, string> Of(Resident resident, int number)
    {
        // Prepare fills this from inside the session, so it must have run before the return below.
        Dictionary<string, string> columns = [];
        var setup = new SessionSetup
        {
            Account = (resident.Level < ShelterLevel ? Account.Camp : Account.Mid) with
            {
                PlayerName = resident.Name,
                Guild = GuildRole.None,
                Difficulty = Difficulty.Normal,
                Chapter = MapId.FirstChapter,
            },
            Level = resident.Level,
            Seed = number,
            Settings = new() { Residents = false },
            StaysAtTitle = true,
            Prepare = player =>
            {
                Travel(player);
                Explore(player, Registry.Account, number);
                // Taste gets its own Random with the same seed, so a draw added to Explore doesn't
                // change what the resident wears.
                new Taste(player, Registry.Account, new(number)).Choose();
                Pose(player, number);
                columns = Write(player);
            },
        };
        new Session(setup).Dispose();
        return columns;
    }

    private static void Travel(PlayerObj player)
    {
        using var table = new CsvFile(
            Path.Combine(World.Current.Setup.ContentFolder, "data", "chapter_levels.csv")
        );
        while (table.Read())
        {
            int[] place = [.. table[0].ToString().Split('_').Select(int.Parse)];
            var (difficulty, chapter, level) = (place[0], place[1], int.Parse(table[1]));
            // Each row within reach overwrites the one before, so the last such row counts and the
            // order of the table matters. A row starting with "1_3" means difficulty 1 and chapter
            // 3.
            if (chapter <= Util.ChaptersOn(difficulty) && level <= player.curLevel)
                (player.HighestOpenDifficulty, player.NextChapter) = (difficulty, chapter);
        }
    }

    /// <summary>Sets how far the player has come in each mode.</summary>
    private static void Explore(PlayerObj player, SysObj account, int number)
    {
        var chance = new Random(number);
        // Drawn even when the mode is still closed, so every call uses up one draw at any level.
        // The result is 0 up to the opening level. At level 30, with an opening at 10, 80 percent
        // a level and a draw of 90, it is 20 * 80 * 90 / 10000, cut down to 14.
        int Reached(int opensAt, int percentALevel)
        {
            int percentOfUsual = chance.Next(70, 111);
            return Math.Max(0, player.curLevel - opensAt) * percentALevel * percentOfUsual / (100 * 100);
        }

        player.NextAbyssFloor = 1 + Reached(Consts.AbyssOpensAt, percentALevel: 80);
        player.NextNightmareAbyssFloor = 1 + Reached(Consts.NightmareAbyssOpensAt, percentALevel: 60);
        account.HeadquartersFloorsPassed = Math.Max(
            SysObj.HeadquartersFloorsPassedAtFirst,
            Reached(Consts.RealmsOpenAt, percentALevel: 50)
        );
        // Residents who haven't begun have 0, so the mine's rankings leave them out.
        account.NextMineFloor = Reached(ShelterLevel, percentALevel: 80);
        account.NextNightmareMineFloor = Reached(Consts.NightmareAbyssOpensAt, percentALevel: 50);
        account.BestArcheryFloor = Reached(CampLevel, percentALevel: 50);
        account.Survivors += Reached(ShelterLevel, percentALevel: 15);
        Registry.TotalAchievements = Reached(opensAt: 0, percentALevel: 200);
    }

    /// <summary>Chooses what visitors see of the player: one of his weapons, his followers, and a pet.</summary>
    private static void Pose(PlayerObj player, int number)
    {
        var weapons = player.UsualWeapons;
        // With three weapons, number 7 chooses index 1. At least one weapon is needed here, and
        // one pet below, since a remainder by zero throws.
        weapons.setCurWeapon(number % weapons.Slots.Count(weapon => weapon != null));
        Registry.Follower = Registry.AssignedFollower;
        Registry.SecondFollower = Registry.AssignedSecondFollower;
        CollectObj[] pets = [.. player.Pets.InSlots.OfType<CollectObj>()];
        pets[number % pets.Length].IsPetOnShow = true;
        // Stats and power are brought up to date once gear, followers and pet are settled, before
        // Write reads them.
        player.ComputeStats();
        player.updatePowerNow();
    }

    private static Dictionary<string, string> Write(PlayerObj player)
    {
        MyHttpUtil.SendWholeProfile();
        var columns = new PublicProfile(player, Registry.Account).Columns();
        columns.Remove("keys"); // the column only tells the server which other columns a request brings
        columns["playerStep"] = $"{player.OwnRank.Number}";
        return columns;
    }
}
