/*
 * Runs the square before the world boss: opens or blocks the way to him by the tries left,
 * refreshes the damage board, uploads the player's damage and fetches the ranking. Start asks for
 * the ranking and a profile at once; Update then repeats board, upload and ranking, each on its
 * own Beat. Answers arrive later through HearBest and PlaceAvatars, and HearBest fills myRank and
 * top5arr, which the board reads.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace EmberWilds;

/// <summary>The square of the world boss.</summary>
public class Map_World_Boss_Load : PlayerZone
{
    private const int RowsShown = 5;

    /// <summary>Damage up to this amount isn't uploaded. One unit is ten thousand points of damage.</summary>
    private const float LeastDamage = 10;

    public SceneObject bossSpawn;
    public SceneObject block;
    public SceneObject[] other_player_spawn_pos_arr = [];
    public string myRank = DamageBoard.Unranked;
    public RankDataForOnePlayer[] top5arr = [];

    /// <summary>
    /// The damage at the last Tell, or on arrival, so that leaving uploads only when more has been
    /// dealt since.
    /// </summary>
    private float _toldDamage;

    private Beat _boardBeat = new(realSeconds: 1),
        _damageBeat = new(realSeconds: 10, firstAfter: 5),
        _bestBeat = new(realSeconds: 20, firstAfter: 6);
    private static bool HasTry => Registry.Account.WorldBossFightsLeft >= 1;

    protected override void Start()
    {
        AskForBest();
        _toldDamage = Registry.Account.WorldBossDamageInTenThousands;
        bossSpawn.Active = HasTry;
        block.Active = !HasTry;
        if (HasTry)
            WayAhead.LeadTo(bossSpawn.Get<Normal_Boss_Service>().bossStartPoint);
        // asks for the player's own profile, since the other players on the square are all copies of him
        MyHttpUtil.getPlayerData(Registry.UserId, PlaceAvatars);
    }

    protected override void Update()
    {
        float damage = Registry.Account.WorldBossDamageInTenThousands;
        if (Registry.IsMapChanging)
        {
            if (damage > _toldDamage) // damage that was dealt just before the player fell or left
                Tell(damage);
            return;
        }
        if (_boardBeat.Tick(Clock) && (top5arr.Length > 0 || damage > 0))
            Registry.Hud.ShowModeBoard(
                DamageBoard.Text(top5arr, myRank, Registry.Player.playerName, damage),
                DamageBoard.Lines(top5arr, damage)
            );
        if (_damageBeat.Tick(Clock))
            Tell(damage);
        if (_bestBeat.Tick(Clock))
            AskForBest();
    }

    protected override void PlayerEnters()
    {
        if (!Registry.IsPlayerDead && !HasTry)
            Announce.Toast("次数不足，请等待明日恢复");
    }

    private void Tell(float damage)
    {
        // Set even when the amount is too small to upload; while the map changes, Update would
        // otherwise call this in each frame.
        _toldDamage = damage;
        if (damage > LeastDamage)
            MyHttpUtil.updateWorldBossDamage();
    }

    private void AskForBest() => MyHttpUtil.getRank(HearBest, "boss_damage", RowsShown);

    private void HearBest(JsonElement ranking)
    {
        // Without a place in the answer, the earlier myRank stays.
        if (ranking.Text("myRankNo", Ranked.NoPlace) is not Ranked.NoPlace and var place)
            myRank = place;
        bool wasRanked = ranking.Text("lastMyRankNo", Ranked.NoPlace) != Ranked.NoPlace;
        // 0 is stored for a player who had no place last time, so that only a real first place
        // wins the title.
        Registry.Account.LastWorldBossRankingPlace = wasRanked ? (int)ranking.Number("lastMyRankNo") : 0;
        if (Registry.Account.LastWorldBossRankingPlace == 1)
            Registry.Player.Titles.Win(TitleKind.BestAgainstWorldBoss);
        top5arr = [.. ranking.List<RankDataForOnePlayer>("rank").Take(RowsShown)];
    }

    private void PlaceAvatars(JsonElement profile)
    {
        // The answer may come after the map is gone, or without a profile.
        if (!Exists || !profile.Has("base_info"))
            return;
        foreach (var point in other_player_spawn_pos_arr)
            Util.createOtherPlayer(profile.As<JsonNode>(), Object.Parent!)?.Position = point.Position;
    }
}
