namespace EmberWilds;

/// <summary>Marks a fixed text of a window.</summary>
public class V_UI_STATIC_LANG_SET : Component;
