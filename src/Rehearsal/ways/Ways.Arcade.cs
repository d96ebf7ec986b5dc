namespace EmberWilds.Rehearsal;

// The cabinets of the arcade
public static partial class Ways
{
    private static Way[] Arcade =>
        [
            new("game_2048", Step.Call(() => MyGameGolbal.vGame2048UIRoot!.OpenGame())) { Account = Account.Mid },
            new("jewels", Step.Call(() => MyGameGolbal.vGameJewelUIRoot!.OpenGame())) { Account = Account.Mid },
        ];
}
