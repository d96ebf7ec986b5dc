namespace EmberWilds;

public partial class V_Player
{
    private const string GunIsEmpty = "子弹耗尽，无法射击！";

    private bool _isNewPress;

    /// <summary>The message on the screen that says why the player doesn't attack; null when there is none.</summary>
    private string? _refusal;

    private static string? Hindrance() =>
        Registry.IsFrozen ? "冰冻中，无法攻击"
        : Registry.IsStunned ? "昏迷中，无法攻击"
        : Registry.IsInWeb ? "蜘蛛网缠住了手臂，无法攻击"
        : null;

    /// <summary>Tells why there is no attack, but only as the attack button goes down. Always returns false.</summary>
    private bool RefuseForTarget(string reason)
    {
        if (_isNewPress)
            Registry.Hud?.ShowWarning(_refusal = LangUtil.getStr(reason), seconds: 1);
        return false;
    }

    /// <summary>Always returns false.</summary>
    private bool Refuse(string reason, float seconds)
    {
        Registry.Hud?.showErrTxt(_refusal = LangUtil.getStr(reason), seconds);
        return false;
    }

    public void ForgetEmptyGun()
    {
        if (_refusal == LangUtil.getStr(GunIsEmpty))
            TakeBackRefusal();
    }

    private void TakeBackRefusal()
    {
        if (_refusal != null && Registry.Hud is { } hud && hud.ErrorText.Text == _refusal)
            hud.HideErrTxt();
        _refusal = null;
    }
}
