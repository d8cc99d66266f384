/*
 * Writes the load progress into a label, which stays empty from enabling until the first report.
 */
namespace Leaflock.Game;

/// <summary>Says how many percent of the next scene are there.</summary>
public sealed class LoadingPercent : Component
{
    private Label? percent_field;

    protected override void OnInitialized() => percent_field = Owner.Get<Label>();

    protected override void OnEnabled()
    {
        if (percent_field is not null)
            percent_field.Text = "";
        SceneLoaderBase.OnLoadProgressChange += UpdatePercent;
    }

    protected override void OnDisabled() => SceneLoaderBase.OnLoadProgressChange -= UpdatePercent;

    private void UpdatePercent(float percent)
    {
        // P1 multiplies by 100 and keeps one decimal, so 0.425 reads as 42.5 percent in the
        // current culture's style.
        if (percent_field is not null)
            percent_field.Text = percent.ToString("P1");
    }
}
