/*
 * Carries the ad network's details, filled from JSON by exact field name, so a renamed field would
 * stay null; even revenue and ecpm remain text.
 */
namespace Tovik.Game;

/// <summary>Where a video came from and what it earned.</summary>
public sealed class TopOnAdInfo : BaseAdInfo
{
    public string? format;
    public string? placement_id;
    public string? placement_name;
    public string? ad_platform;
    public string? unitid;
    public string? network;
    public string? network_id;
    public string? error;
    public string? revenue;
    public string? currency;
    public string? precision;
    public string? ecpm;
    public string? cost;
}
