namespace EmberWilds;

// Code says these for the fields whose given names nobody could guess; scripts know the fields themselves
public static partial class MyGameGolbal
{
    /// <summary>What pays for journeys and stages.</summary>
    public static ref int Stamina => ref cur_player_heal;

    /// <summary>The server's clock, as it runs on here.</summary>
    public static ref DateTime ServerNow => ref gb_server_time_front;

    /// <summary>What the server's clock showed when the server last told it.</summary>
    public static ref DateTime LastServerTime => ref gb_server_time;

    /// <summary>In another player's shelter.</summary>
    public static ref bool IsVisiting => ref is_in_other_baseCity;

    public static ref bool IsInSurvival => ref isInLivePlaying;
    public static ref bool IsInLimitChallenge => ref isInJiXian;
    public static ref bool IsInRescue => ref isInYingJiu;
    public static ref bool IsInArchery => ref isInSpeedBattle;
    public static ref bool IsInMechBattle => ref isInJiJiaBattle;
    public static ref bool IsInHuntingArena => ref isInArenaBattleIng;
    public static ref bool IsInMine => ref isInKuangDong;
    public static ref bool IsInForest => ref isInForst;

    /// <summary>In either secret realm.</summary>
    public static ref bool IsInSecretRealm => ref isInMiJing;

    /// <summary>In the realm in which a meeting is broken up.</summary>
    public static ref bool IsBreakingUpMeeting => ref isInMiJingA;

    /// <summary>In the other realm, the headquarters.</summary>
    public static ref bool IsInHeadquarters => ref isInMiJingB;
}
