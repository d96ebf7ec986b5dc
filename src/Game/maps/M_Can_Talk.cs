namespace EmberWilds;

/// <summary>Talk points.</summary>
public partial class M_Can_Talk : Component;
