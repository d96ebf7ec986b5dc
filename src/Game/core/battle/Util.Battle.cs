using System.Text.Json.Nodes;

namespace EmberWilds;

public static partial class Util
{
    private const string RoomNode = "TMP_NODE";

    public static SceneObject? getMonsterPb(Monster_All_Pb name)
    {
        SceneObject?[] own = Registry.MonsterTemplates ?? [],
            spawned = Registry.CalledMonsterTemplates ?? [];
        return Named(own, $"{name}")
            ?? Named(spawned, $"{name}")
            ?? Unlisted(name)
            ?? own.FirstOrDefault()
            ?? spawned.FirstOrDefault();
    }

    /// <summary>
    /// Finds the template of a monster that the map doesn't list, such as one that another monster summons.
    /// </summary>
    private static SceneObject? Unlisted(Monster_All_Pb kind)
    {
        string path = $"LoadPrefab/monster_pb/{kind}";
        var templates = World.Current.Templates;
        return templates.Exists(path) ? templates.Find(path) : null;
    }

    /// <summary>The template of a monster that rides on the platforms over the foundry's pit.</summary>
    public static SceneObject? getMonsterPbForBigPit(Monster_All_Pb_For_BigPit name) =>
        Named(Registry.CalledMonsterTemplates ?? [], $"{name}");

    private static SceneObject? Named(SceneObject?[] templates, string name) =>
        Array.Find(templates, t => t?.Name == name);

    /// <summary>Makes the figure of another player; null when its template is missing.</summary>
    public static SceneObject? createOtherPlayer(JsonNode profile, SceneObject parent)
    {
        if (
            parent.World.Templates.Make(
                V_OtherPlayer.TemplateOf(rndInt(1, V_OtherPlayer.LookCount + 1)),
                parent
            )
            is not { } made
        )
            return null;
        var actor = made.Get<V_OtherPlayer>();
        var fighter = new OtherPlayerObj(profile) { v_OtherPlayer = actor };
        (actor.Fighter, actor.FightsOnHisOwn) = (fighter, true);
        actor.enableOtherPlayerAi();
        Registry.OtherPlayer ??= fighter;
        Registry.OtherPlayerActor ??= actor;
        return made;
    }

    /// <summary>Whether enough monsters are beaten for the player to go on.</summary>
    public static bool IsAreaCleared(int tooManyMonsters = 1) =>
        checkClearMonster(saysWhyNot: false, removesLastMonsters: false, tooManyMonsters);

    /// <summary>
    /// Lets the player go on if enough monsters are beaten: the last few disappear. Otherwise tells him what is left to
    /// do, and returns false.
    /// </summary>
    public static bool ClearArea(int tooManyMonsters, bool removesLastMonsters = true) =>
        checkClearMonster(saysWhyNot: true, removesLastMonsters, tooManyMonsters);

    public static bool checkClearMonster(
        bool saysWhyNot = false,
        bool removesLastMonsters = false,
        int tooManyMonsters = 1
    )
    {
        int left = CountEnemies(out bool isBossAlive);
        if (isBossAlive && Registry.Player.getCurMapId() != MapId.Archive)
            return Refuse("消灭掉精英怪或首领可继续前进", saysWhyNot);
        if (!Registry.IsChapterWonOrBossEntering && (isBossAlive || left >= tooManyMonsters || IsFightComing))
            return Refuse("消灭掉大部分敌人可继续前进", saysWhyNot);
        if (removesLastMonsters && (left > 0 || isBossAlive))
            ClearEnemies();
        return true;
    }

    /// <summary>Whether the first monsters of a fight in the archery challenge are about to appear.</summary>
    private static bool IsFightComing =>
        Registry.IsInArchery
        && Registry.CurrentMap?.Object.AllBelow<SpawnArea>().Any(fight => fight.IsComing) == true;

    private static bool Refuse(string reason, bool isAlert)
    {
        if (isAlert)
            Announce.Toast(reason);
        return false;
    }

    /// <summary>Counts the living ordinary monsters, except those in rooms of buildings.</summary>
    private static int CountEnemies(out bool isBossAlive)
    {
        isBossAlive = false;
        Registry.Monsters.RemoveAll(m => m is not { Exists: true });
        int count = 0;
        foreach (var monster in Registry.Monsters)
        {
            if (monster.isDead || monster.IsHeldOutsideRoom)
                continue;
            if (monster.IsBossOrElite())
                isBossAlive = true;
            else if (!monster.isInRoom)
                count++;
        }
        return count;
    }

    private static void ClearEnemies()
    {
        foreach (var monster in Registry.Monsters.FindAll(m => !m.isDead && !m.isInRoom && !m.IsBossOrElite()))
        {
            Registry.Monsters.Remove(monster);
            monster.RemoveFromMap();
        }
    }

    /// <summary>The child object that holds everything that is removed together with the room.</summary>
    public static SceneObject getTmpChild(SceneObject parent) =>
        parent.Child(RoomNode) ?? new SceneObject(parent.World, RoomNode, parent);

    /// <summary>Where an object must be placed so that its feet stand on a point.</summary>
    public static Vector2 getLivePosByFoot(SceneObject obj, Vector2 pos)
    {
        var sort = obj.Get<SortLiveUtil>();
        sort.checkInit();
        return pos + new Vector2(0, obj.Position.Y - sort.SortY);
    }
}
