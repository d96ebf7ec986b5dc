using EmberWilds;
using Engine;

namespace Bench;

/// <summary>Measures how long the player and the account take to load from the save of an account that is far in the game.</summary>
public static class LoginBench
{
    private const double MostMilliseconds = 100;
    private const int Things = 600;

    public static Result Run(BenchOptions options)
    {
        string folder = Directory.CreateTempSubdirectory("login-").FullName;
        try
        {
            using (var world = GameWorld.Make(new WorldSetup(Folders.Content) { SaveFolder = folder }))
            {
                GdeRootUtil.init();
                SaveLateAccount();
            }
            double[] times = new double[options.Get("rounds", otherwise: 20)];
            for (int i = 0; i < times.Length; i++)
            {
                using var world = GameWorld.Make(new WorldSetup(Folders.Content) { SaveFolder = folder });
                times[i] = Measure.Time(Login);
            }
            Console.WriteLine($"{Registry.Player.Bag.Items.Count} things in the bag");
            return new Result("login", Measure.Median(times), Result.NoReference, MostMilliseconds);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    public static void SaveLateAccount()
    {
        Registry.LastServerTime = Registry.ServerNow = new DateTime(2026, 3, 2, 12, 0, 0);
        var player = StatsBench.LateAccount();
        string[] kinds =
        [
            GradedKey.OfPlayersLevel("clothes", Rarity.Red),
            GradedKey.OfPlayersLevel("ak1", Rarity.Orange),
            "pet3_0_6",
            "core2_0_7",
            "rock1_0_6",
            "jijia_6x_6",
            "stone12_0_7",
            "kit1_0_6",
        ];
        for (int i = 0; i < Things; i++)
            player.Bag.Items.Add(new CollectObj(kinds[i % kinds.Length], count: 1));
        SaveUtil.SavePlayerItemList();
        SaveUtil.savePlayerLevel();
        (player.cur_map_id, player.curDifficult) = (MapId.Camp, Difficulty.Ruin);
        SaveUtil.SavePlaceAndProgress();
        // The fields of an offer: key, count, price, currency, whether it was bought, the discount as a factor, and the gear set
        SaveShop("cur_shop_item_list", offers: 10, i => $"{kinds[i % kinds.Length]},1,360,1,False,0.65,3");
        // The last fields: the price in yuan, the time at which the offer ends, and the gear set
        SaveShop(
            "bodo_shop_item_list",
            offers: 14,
            i => $"{kinds[i % kinds.Length]},1,360,1,False,30,2026-03-02 20:00:00,3"
        );
        // The last fields: the price in yuan, the gear set, and a field that is always "null"
        SaveShop("guild_shop_item_list", offers: 6, i => $"{kinds[i % kinds.Length]},1,360,1,False,30,3,null");
        Registry.Account = new SysObj();
        Registry.Account.init();
    }

    private static void SaveShop(string key, int offers, Func<int, string> offer) =>
        SaveUtil.WriteRecord(key, string.Join('|', Enumerable.Range(0, offers).Select(offer)));

    private static void Login()
    {
        var player = Registry.Player = new PlayerObj(level: 1);
        player.init();
        Registry.Account = new SysObj();
        Registry.Account.init();
    }
}
