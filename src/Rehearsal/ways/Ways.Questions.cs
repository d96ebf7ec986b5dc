/*
 * Builds the ways to the two kinds of question windows, "choose" and "confirm". Both helpers open
 * the window by calling the Hud with a kind and its numbers, so no play has to lead up to the
 * question.
 */
namespace EmberWilds.Rehearsal;

public static partial class Ways
{
    /// <summary>
    /// The gold question passes 1980 while the bag holds 640, so the account really has less than
    /// the number asked about.
    /// </summary>
    private static Way[] Questions =>
        [
            Confirm("rest", ConfirmKind.Rest),
            Confirm("download", ConfirmKind.DownloadSave),
            Confirm("gold", ConfirmKind.GoldShort, Confirmations.ChargeWindowOnTop, value2: 1980) with
            {
                Needs = Having(_ => HoldExactly(count: 640, ItemKey.Gold)),
            },
            Choose("exit", ChooseKind.ChapterExit, MapId.MillTown),
            Choose("stamina", ChooseKind.StaminaShort, Stamina.ChapterCost),
            Choose("advert", ChooseKind.ExtraCoreBattle),
            Choose("relive", ChooseKind.Revive) with
            {
                ClosingIsntTried = true,
            },
            Choose("death", ChooseKind.GoOnAfterDeath) with
            {
                ClosingIsntTried = true,
            },
            Choose("notice", ChooseKind.MinorsTimeLeft, value: 30),
        ];

    /// <param name="value">What the question is about: the next map, the stamina that is needed, or the minutes that are left.</param>
    private static Way Choose(string page, int kind, int value = 0) =>
        new("choose", Step.Call(() => Registry.Hud.openChoose(kind, value)))
        {
            Page = page,
            Account = Account.Mid,
        };

    /// <summary>
    /// Kinds that need no numbers leave both at 0. No account is chosen here, unlike in Choose.
    /// </summary>
    private static Way Confirm(string page, int kind, int value = 0, int value2 = 0) =>
        new("confirm", Step.Call(() => Registry.Hud.Confirm(kind, value, value2)))
        {
            // Closing goes through the cancel button, so the question is answered with no.
            Page = page,
            CloseKey = "twiceCancelBtn",
        };
}
