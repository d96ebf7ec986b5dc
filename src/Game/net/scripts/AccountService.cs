namespace EmberWilds;

/// <summary>Whether the account is bound to a device. The game always says no; scripts can replace the answers.</summary>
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
