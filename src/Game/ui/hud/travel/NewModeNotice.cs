namespace EmberWilds;

/// <summary>Leads the player to the gate of a mode that his level has just opened, once.</summary>
public static class NewModeNotice
{
    private const int LevelsOfNotice = 2;
    private const float TellSeconds = 3;

    private static readonly (int Level, string Mark, int Landing, string Text)[] Modes =
    [
        (
            Consts.RealmsOpenAt,
            "SysIsUse_MiJing",
            Landing.AtSecretRealm,
            "[讨伐怪物]玩法已开启，快来参与吧！先送你来营地，穿过紫色的门就到"
        ),
        (
            Consts.LimitChallengeOpensAt,
            "SysIsUse_JiXian",
            Landing.AtLimitChallenge,
            "[极限挑战]玩法已开启，快来参与吧！先送你来营地，找掐表的人报名"
        ),
    ];

    /// <summary>Returns the map to which the player really goes: the camp if a mode has just opened there.</summary>
    /// <param name="realmSeconds">Seconds until the player is told of the secret realm.</param>
    public static int Divert(int map, float realmSeconds = TellSeconds)
    {
        if (map is not (MapId.Camp or MapId.Shelter) || Registry.IsVisiting)
            return map;
        int level = Registry.Player.curLevel;
        foreach (var mode in Modes)
        {
            if (
                level < mode.Level
                || level >= mode.Level + LevelsOfNotice
                || !Util.HasNeverHappened(mode.Mark)
            )
                continue;
            Registry.NextLanding = mode.Landing;
            float seconds = mode.Landing == Landing.AtSecretRealm ? realmSeconds : TellSeconds;
            // the player may be on another map by then, and is told all the same
            Timeline.Plan(seconds, () => Tell(mode.Mark, mode.Text));
            return MapId.Camp;
        }
        return map;
    }

    private static void Tell(string mark, string text)
    {
        Util.MarkAsHappened(mark);
        Announce.Toast(text, seconds: 10);
    }
}
