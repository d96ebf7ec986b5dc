namespace EmberWilds;

/// <summary>Marks the floor line of a thing for those who build the map. The game doesn't show the mark.</summary>
public class AxFindTip : Component;
