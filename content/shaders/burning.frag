#version 330 core

// The picture effects/burning. Worked out, not looked up: fires cover much of a late battle's ground.
in vec2 pageSpot;        // from its middle, its edges being 1
in vec4 light;
flat in vec4 over;

out vec4 color;

void main()
{
    float away = length(pageSpot) * 1.042;
    float solid = max(min(min(0.753 - 0.139 * away, 0.831 - 0.314 * away), 3.765 - 3.765 * away), 0.0);
    float green = max(min(0.965 - 0.262 * away, 0.988 - 0.314 * away), 0.722);
    float blue = max(max(0.784 - 1.098 * away, 0.479 - 0.42 * away), 0.122);
    vec4 c = light * vec4(solid, solid * green, solid * blue, solid);
    color = vec4(mix(c.rgb, over.rgb * c.a, over.a), c.a);
}
