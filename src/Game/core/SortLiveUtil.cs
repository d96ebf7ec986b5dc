namespace EmberWilds;

/// <summary>Depth sorting of live objects.</summary>
public partial class SortLiveUtil : Component;
