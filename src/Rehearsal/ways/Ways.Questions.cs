namespace EmberWilds.Rehearsal;

// Questions that the head-up display asks for everybody
public static partial class Ways
{
    private static Way[] Questions =>
        [
            Confirm("rest", ConfirmKind.Rest),
            Confirm("download", ConfirmKind.Download),
            Confirm("gold", ConfirmKind.GoldShort, -2, 1980),
        ];

    private static Way Confirm(string page, int kind, int value = 0, int value2 = 0) =>
        new("confirm", Step.Call(() => MyGameGolbal.vGameingUIRoot!.openTwiceOk(kind, value, value2, "")))
        {
            Page = page,
            CloseKey = "twiceCancelBtn",
        };
}
