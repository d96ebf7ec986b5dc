namespace EmberWilds;

/// <summary>Row of a list: login-reward, weekly-bonus and power-quest rows.</summary>
public partial class UI_LoginRewardItem : Component;
