namespace EmberWilds;

/// <summary>Hears the platform's answers and hands them on.</summary>
public partial class VornSdkCallBack : Component;
