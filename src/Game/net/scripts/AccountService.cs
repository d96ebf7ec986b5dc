namespace EmberWilds;

/// <summary>For scripts, which can replace these answers: whether the account is bound to a device. Here it never is, and uploads and downloads do nothing but report success.</summary>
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
