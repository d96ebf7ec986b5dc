namespace EmberWilds;

// Gives the window the background drawing, the emblem and the colour of the day's theme
public partial class V_Two_Day_Sys
{
    private const int Themes = 9;

    /// <summary>The title of the window, which is also the name of the first tab.</summary>
    public Label main_title_txt,
        tab_1_txt,
        tab_1_choose_txt;

    /// <summary>The drawings in the background of the window, one for each theme.</summary>
    [Count(Themes)]
    public SceneObject[] theme_scene_arr;

    /// <summary>Emblems in a pale colour, one for each theme, such as a paw print.</summary>
    [Count(Themes)]
    public Image[] theme_sign_arr;

    /// <summary>Drawings in a pale colour, which are tinted in the theme's colour.</summary>
    public Image[] theme_colour_arr;

    private void ShowTheme()
    {
        if (DayTheme.Of(Registry.Player.ThemeDays.cur_event_type) is { } theme)
        {
            main_title_txt.Text = theme.Title;
            foreach (var drawing in theme_colour_arr)
                drawing.Tint = theme.Colour;
        }
        tab_1_txt.Text = tab_1_choose_txt.Text = main_title_txt.Text;
        ShowOnly(theme_scene_arr, Registry.Player.ThemeDays.cur_event_type);
    }

    /// <param name="number">From 1.</param>
    private static void ShowOnly(SceneObject[] all, int number)
    {
        foreach (var (i, one) in all.Index())
            one.Active = i + 1 == number;
    }

    /// <summary>Draws the marks of a quest's progress as the emblem of the day's theme, such as a paw print.</summary>
    public void DrawStepsInTheme(Image[] steps)
    {
        if (DayTheme.Of(Registry.Player.ThemeDays.cur_event_type) is not { } theme)
            return;
        foreach (var step in steps)
            (step.Art, step.Tint) = (
                theme_sign_arr[Registry.Player.ThemeDays.cur_event_type - 1].Art,
                theme.Colour
            );
    }
}
