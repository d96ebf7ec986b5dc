namespace EmberWilds;

/// <summary>
/// Tells scripts about the player's account. No account is ever bound to a device, and uploads and downloads only report
/// success.
/// </summary>
public sealed class AccountService
{
    private static AccountService? _o;
    public static AccountService o => _o ??= new();

    public bool IsBindedWithThisDevice() => false;

    public bool IsBindedWithOtherDevice() => false;

    public bool notBinded() => true;

    public bool uploadData() => true;

    public bool downloadData() => true;

    public bool isOnNewDevice() => false;
}
