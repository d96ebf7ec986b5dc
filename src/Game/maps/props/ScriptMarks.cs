namespace EmberWilds;

// Marks on objects of maps and windows, which only scripts use

/// <summary>Marks a fixed text of a window.</summary>
public class V_UI_STATIC_LANG_SET : Component;

/// <summary>Marks the sign over a place to search.</summary>
public class M_Search_Icon_Anim : Component;

/// <summary>Marks an object that is too cruel from a certain level of censorship on, and names what replaces it.</summary>
public class HE_XIE_CHECK : Component
{
    public int hide_level = 2;
    public SceneObject? hide_to_show;
}

/// <summary>Names a milder picture for the object.</summary>
public class HE_XIE_CHECK_CHANGE : Component
{
    public SceneObject? show_target_sp;
    public bool isFlipX;
}
