namespace EmberWilds;

// Marks on objects of maps and windows. The game doesn't read them; scripts may.

/// <summary>A fixed text of a window.</summary>
public class V_UI_STATIC_LANG_SET : Component;

/// <summary>The sign over a search spot.</summary>
public class M_Search_Icon_Anim : Component;

/// <summary>What is too grim from a level of censorship on, and what stands there instead.</summary>
public class HE_XIE_CHECK : Component
{
    public int hide_level = 2;
    public SceneObject? hide_to_show;
}

/// <summary>A milder picture for the object.</summary>
public class HE_XIE_CHECK_CHANGE : Component
{
    public SceneObject? show_target_sp;
    public bool isFlipX;
}
